import { act, renderHook } from '@testing-library/react-native'
import fc from 'fast-check'
import { askPatiently } from '@/core/exchange/ask'
import type { Ask, Sender, ServerReply } from '@/core/exchange/types'
import { makeCompany, type Company } from '@/demo-pbx/company/company'
import type { Menus } from '@/demo-pbx/company/menus'
import { forget } from '@/demo-pbx/company/references'
import type { Route, Routing } from '@/demo-pbx/company/routing'
import { Exchange } from '@/demo-pbx/exchange'
import { PbxSession } from '@/demo-pbx/session'
import { setKey } from '../../shared/ivr/changeMenus'
import { giveHours } from '../hours/schedule'
import { loadRouting } from './loadRouting'
import { saveRouting } from './saveRouting'
import { useRouting } from './useRouting'

const exchange = new Exchange(makeCompany())
const session = Object.assign(new PbxSession(exchange, 'localhost:8090'), { login: 'admin' })
const send = <Data>(data: Data) => JSON.parse(JSON.stringify(data)) as Data
const sender: Sender = {
  sendRequest: (command, onReply) =>
    void exchange.answer(session, send(command)).then(reply => onReply(send(reply) as ServerReply)),
}
const number = exchange.company.numbers[0]!

const greetings = fc.constantFrom(
  {},
  { greeting: 'greeting_std', custom: false },
  { greeting: 'greeting_duty' },
  { greeting: 'sound1.wav', custom: true },
)
const targets = fc.constantFrom<Route>(
  { type: 'group', target: 'dep1', targetName: 'Продажи' },
  { type: 'account', target: 'user', targetName: 'Ольга' },
  { type: 'external', target: '79005550199' },
  { type: 'duty', targetName: 'Ольга' },
  { type: 'ivr', target: 'ivr', name: `ivr_${number.number}` },
  { type: 'ivr', target: 'ivr_rest', name: `ivr_rest_${number.number}` },
  { type: 'fax', target: 'fax' },
  { type: 'hangup' },
  { type: 'auto' },
  { type: 'robot', target: null, targetName: null }, // of a newer exchange
)
const route = fc
  .tuple(targets, greetings, fc.constantFrom({}, { priority: 2, ftarget: '+7' }))
  .map(parts => Object.assign({}, ...parts))
const schedules = fc.constantFrom({}, { schedule: { Mon: [79200, 21600], Tue: 'holiday' } })
/** What a number that works around the clock may hold besides: `work` is left from another time. */
const remains = fc.constantFrom({}, { disabled: true }, { recordCalls: true }, { work: { type: 'hangup' } })
const routings: fc.Arbitrary<Routing> = fc
  .oneof(
    fc.tuple(route, schedules, remains),
    fc.tuple(
      fc.record({ work: route, other: route, customRoutes: fc.array(route, { maxLength: 2 }) }, { requiredKeys: [] }),
      schedules,
      fc.constantFrom({ type: 'scheduler' }, { type: 'scheduler', disabled: true }, { disabled: true, type: '' }, {}),
    ),
  )
  .map(parts => {
    const routing = Object.assign({}, ...parts) as Routing
    const customRoutes = routing.customRoutes?.map((one, index) => ({
      ...one,
      routeId: `r${index}`,
      routeName: 'Gala',
    }))
    return { ...routing, ...(customRoutes && { customRoutes }) }
  })

const menuId = `ivr_${number.number}`
const menus = fc.constantFrom<Menus>(
  {},
  { [menuId]: { ID: menuId, Name: 'Old', voice: null, Items: [{ Button: 1, Action: 'group', Data: 'dep1' }] } },
  { [menuId]: { ID: menuId, Name: 'Bare' }, [`${menuId}5`]: { ID: `${menuId}5`, Name: 'Of another number' } },
)

/** What callers come to. A menu without a greeting begins with the usual words; a number gets its mode with the hours. */
function describe(routing: Routing): Routing {
  const hear = <R extends Route>(one: R): R => {
    const usual = one.target === 'ivr_rest' ? 'greeting_voicemail' : 'greeting_ivr'
    return one.type === 'ivr' && !one.greeting ? { ...one, greeting: usual, custom: false } : one
  }
  if (routing.type && routing.type !== 'scheduler') return hear(routing)
  const { type, disabled, schedule, work, other, customRoutes } = routing
  return {
    ...routing,
    ...(!type && !disabled && { type: 'scheduler', schedule: giveHours(schedule) }),
    ...(work && { work: hear(work) }),
    ...(other && { other: hear(other) }),
    ...(customRoutes && { customRoutes: customRoutes.map(hear) }),
  }
}

const isComplete = (routing: Routing) => JSON.stringify(describe(routing)) === JSON.stringify(routing)

const ask: Ask = command => askPatiently(sender, command)

/** Opens the editor of the number, changes something and saves it. Answers whether it could be saved at once. */
async function edit(
  change: (routing: ReturnType<typeof useRouting>) => void,
  { tn = number.number, isOnNumber = false, answer = { ok: true } as object } = {},
) {
  const loaded = await loadRouting(ask, tn)
  if (!loaded.ok) throw new Error('The number has not been loaded')
  const { result, unmount } = renderHook(() => useRouting(loaded.data, isOnNumber))
  const { isChanged } = result.current
  act(() => change(result.current))
  expect(await act(() => saveRouting(result.current)(ask))).toMatchObject(answer)
  unmount()
  return isChanged
}

test('a number with a new name leads its calls where they went, or where somebody else has led them meanwhile', async () => {
  await fc.assert(
    fc.asyncProperty(routings, routings, menus, async (opened, routing, held) => {
      number.routing = structuredClone(opened)
      exchange.company.menus = structuredClone(held)
      const rename = (editor: ReturnType<typeof useRouting>) => {
        editor.rename('New')
        number.routing = structuredClone(routing)
      }
      expect(await edit(rename)).toBe(!isComplete(opened))
      expect([number.name, number.routing]).toEqual(['New', describe(routing)])
      expect(exchange.company.menus).toMatchObject(held)
      const isAnswered = routing.type !== 'ivr' || routing.target !== 'ivr' || menuId in exchange.company.menus
      expect(isAnswered).toBe(true)
    }),
  )
  expect(exchange.control.breaches).toEqual([])
})

test('a number that has worked around the clock for a time gets its night back', async () => {
  const work = { type: 'group', target: 'dep1', targetName: 'Продажи', greeting: 'greeting_std', custom: false }
  const other = { type: 'account', target: 'user', targetName: 'Ольга', greeting: 'own.wav', custom: true, priority: 2 }
  const day = [0, 60]
  const schedule = { Mon: day, Tue: day, Wed: day, Thu: day, Fri: day, Sat: 'holiday', Sun: 'holiday' }
  const bySchedule = { type: 'scheduler', work, other, schedule }
  number.routing = structuredClone(bySchedule)
  await edit(({ setMode }) => setMode('group'))
  expect(number.routing).toMatchObject({ ...work, other })
  await edit(({ setMode }) => setMode('scheduler'))
  expect(number.routing).toMatchObject(bySchedule)
})

test('what somebody else changes of a number that is off outlasts its being switched on', async () => {
  const work = { type: 'group', target: 'dep1', targetName: 'Продажи', greeting: 'greeting_std', custom: false }
  number.routing = { disabled: true, type: 'scheduler', work }
  const other = { type: 'external', target: '79005550199', greeting: 'greeting_duty', custom: false }
  await edit(() => (number.routing = { ...number.routing, other }), { isOnNumber: true })
  expect(number.routing).toMatchObject({ work, other })
  expect(number.routing.disabled).toBeUndefined()
})

const bySchedule = '74990000103' // with two routes of the company's own
const ownMenu = `ivr_${bySchedule}_r18`

test.each<[string, (routing: ReturnType<typeof useRouting>) => void, (company: Company) => void, object]>([
  [
    'a key is led to a department',
    ({ menus }) => menus.change(map => setKey(map, ownMenu, { Button: '2', Action: 'group', Data: 'dep2' })),
    company => forget(company, 'dep2'),
    { words: 'GROUP_NOT_AVAILABLE' },
  ],
  [
    "a route of the company's own is led to an employee",
    ({ infoScheduler: { customRoutes = [] }, changeSchedule }) =>
      changeSchedule({ customRoutes: customRoutes.map(one => ({ ...one, type: 'account', target: 'user' })) }),
    company => forget(company, 'user'),
    { words: 'ACCOUNT_NOT_AVAILABLE' },
  ],
  [
    'a route gets a sound',
    ({ infoScheduler: { other }, changeSchedule }) =>
      changeSchedule({ other: { ...other, greeting: 'a7f3c01e.wav', custom: true } }),
    company => (company.sounds = []),
    { words: 'FILE_DELETE' },
  ],
  [
    'a menu is edited',
    ({ menus }) => menus.change(map => setKey(map, ownMenu, { Button: '2', Action: 'fax', Data: 'pbx_fax' })),
    ({ menus }) => delete menus[ownMenu],
    { error: 'EMPTY_MENU' },
  ],
])('%s that somebody else has just deleted: nothing is saved', async (_case, change, meanwhile, answer) => {
  const company = Object.assign(exchange.company, makeCompany())
  const read = () => structuredClone([company.numbers, company.menus])
  let before: unknown
  const changeBoth = (routing: ReturnType<typeof useRouting>) => {
    change(routing)
    meanwhile(company)
    before = read()
  }
  await edit(changeBoth, { tn: bySchedule, answer })
  expect(read()).toEqual(before)
})

test('a department that new menus would lead to can go while a number is edited that has no need of them', async () => {
  const company = Object.assign(exchange.company, makeCompany())
  const [first] = company.departments
  await edit(({ rename }) => (rename('New'), forget(company, first!.id)), { tn: bySchedule })
})
