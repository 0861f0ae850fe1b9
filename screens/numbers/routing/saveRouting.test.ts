import { act, renderHook } from '@testing-library/react-native'
import { askPatiently, asWhole } from '@/core/exchange/ask'
import type { Ask, Command, Sender } from '@/core/exchange/types'
import { setKey } from '../../shared/ivr/changeMenus'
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
  customRoutes: [
    { routeId: 17, type: 'hangup', greeting: 'a.wav', custom: 1, target: null },
    { routeId: 18, type: 'ivr', target: 'ivr', greeting: 'greeting_ivr', name: 'ivr_other_7499' }, // of an older version
  ],
  timeZones: ['CET', false],
  textTimeZones: null,
  queue: { limit: null },
}
const menu = {
  ID: 'ivr_7499',
  Name: null,
  voice: 'greeting_ivr',
  Items: [
    { Button: 1, Action: 'robot', Data: { speed: null } },
    { Button: 2, Action: 'fax', wait: 5 },
  ],
  custom: null,
  Repeat: 2,
}
const replies: Record<string, unknown> = {
  telnuminfo: { telnum },
  ivrs: { ivrs: { ivr_7499: menu, ivr_7499_18: menu }, accounts: { users: {} }, groups: null },
  getmedialist: [{ fileName: 'Gala', storageFileName: 'b.wav' }],
}

const [holidays, weekend] = telnum.customRoutes
const toMachine = { Button: '2', Action: 'company_vm', Data: 'pbx_voicemail' } as const
const changedMenu = { ...menu, Items: [menu.Items[0], { ...toMachine, Button: 2, wait: 5 }] }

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
      changeSchedule({
        customRoutes: infoScheduler.customRoutes?.map((route, index) =>
          index ? route : { ...route, greeting: 'b.wav' },
        ),
      }),
    { customRoutes: [{ ...holidays, greeting: 'b.wav' }, weekend] },
    undefined,
  ],
  [
    'a key of a menu',
    ({ menus }) => menus.change(map => setKey(map, 'ivr_7499', toMachine)),
    {},
    { ivr_7499: changedMenu },
  ],
  [
    'a key of a menu that its route calls by another name',
    ({ menus }) => menus.change(map => setKey(map, 'ivr_7499_18', toMachine)),
    { customRoutes: [holidays, { ...weekend, name: 'ivr_7499_18' }] },
    { ivr_7499_18: changedMenu },
  ],
])('whoever changes %s changes nothing else', async (_case, change, expected, updateIvrs) => {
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
  expect(findSent('setivr')).toEqual(updateIvrs && { '': 'setivr', updateIvrs })
})
