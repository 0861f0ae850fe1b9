import { act, renderHook } from '@testing-library/react-native'
import { askPatiently, asWhole } from '@/core/session/ask'
import type { Command, Sender } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { setKey } from '../shared/ivr/changeMenus'
import { loadRouting } from './loadRouting'
import { saveRouting } from './saveRouting'
import { useRouting, type Routing } from './useRouting'

/** As an exchange may write it that knows more than this app, and writes some things in another way. */
const telnum = {
  tn: 7499,
  tnn: 'Office',
  type: 'scheduler',
  work: { type: 'ivr', target: 'ivr', targetName: null, name: 'ivr_7499', greeting: 'greeting_ivr', custom: null },
  other: { type: 'robot', target: null, custom: 1, speed: [1] },
  schedule: { Mon: ['32400', null], Tue: 'short', Wed: [0, 60], Thu: null, breaks: {} },
  customRoutes: [{ routeId: 17, type: 'hangup', greeting: 'a.wav', custom: 1, target: null }],
  timeZones: {},
  textTimeZones: null,
  queue: { limit: null },
}
const menu = {
  ID: 'ivr_7499',
  Name: null,
  voice: 'greeting_ivr',
  Items: [
    { Button: 1, Action: 'robot', Data: null, speed: 2 },
    { Button: 2, Action: 'fax', wait: 5 },
  ],
  custom: null,
  Repeat: 2,
}
const replies: Record<string, unknown> = {
  telnuminfo: { telnum },
  ivrs: { ivrs: { ivr_7499: menu }, accounts: { users: {} }, groups: null },
}

const [holidays] = telnum.customRoutes
const [first] = menu.Items

test.each<[string, (routing: Routing) => void, object, object | undefined]>([
  ['a name', ({ rename }) => rename('New'), { tnn: 'New' }, undefined],
  [
    'the hours of a day',
    ({ infoScheduler, changeSchedule }) => changeSchedule({ schedule: { ...infoScheduler.schedule, Wed: [0, 90] } }),
    { schedule: { ...telnum.schedule, Wed: [0, 90] } },
    undefined,
  ],
  [
    'the greeting of a route',
    ({ infoScheduler, changeSchedule }) =>
      changeSchedule({ customRoutes: infoScheduler.customRoutes?.map(route => ({ ...route, greeting: 'b.wav' })) }),
    { customRoutes: [{ ...holidays, greeting: 'b.wav' }] },
    undefined,
  ],
  [
    'a key of a menu',
    ({ menus }) =>
      menus.change(setKey(menus.map ?? {}, 'ivr_7499', { Button: '2', Action: 'company_vm', Data: 'pbx_voicemail' })),
    {},
    { Items: [first, { Button: 2, Action: 'company_vm', Data: 'pbx_voicemail', wait: 5 }] },
  ],
])('whoever changes %s changes nothing else', async (_case, change, expected, expectedMenu) => {
  const sent: Command[] = []
  const sender: Sender = {
    sendRequest(command, onReply) {
      sent.push(JSON.parse(JSON.stringify(command)) as Command)
      onReply({ response: replies[command['']] ?? true })
    },
  }
  const ask: Ask = command => askPatiently(sender, asWhole(command))
  const findSent = (name: string) => sent.find(command => command[''] === name)

  const loaded = await loadRouting(ask, '7499')
  if (!loaded.ok) throw new Error('The number has not been loaded')
  const { result } = renderHook(() => useRouting(loaded.data))
  act(() => change(result.current))
  expect(await act(() => saveRouting(result.current)(ask))).toMatchObject({ ok: true })

  expect(findSent('settelnuminfo')).toEqual({ '': 'settelnuminfo', telnum: { ...telnum, ...expected } })
  const updateIvrs = { ivr_7499: { ...menu, ...expectedMenu } }
  expect(findSent('setivr')).toEqual(expectedMenu && { '': 'setivr', updateIvrs })
})
