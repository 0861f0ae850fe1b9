import { act, renderHook } from '@testing-library/react-native'
import fc from 'fast-check'
import type { TelnumInfo } from '@/core/requests/numbers'
import { askPatiently } from '@/core/session/ask'
import type { Sender, ServerReply } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { makeCompany } from '@/demo-pbx/company/company'
import type { Menus } from '@/demo-pbx/company/menus'
import type { Route, Routing } from '@/demo-pbx/company/routing'
import { Exchange } from '@/demo-pbx/exchange'
import { PbxSession } from '@/demo-pbx/session'
import { infoSwitchedOn } from './convertRouting'
import { loadRouting } from './loadRouting'
import { readNumber } from './readNumber'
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
      fc.constantFrom({ type: 'scheduler' }, { type: 'scheduler', disabled: true }, { disabled: true, type: '' }),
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

/** What callers come to. A menu without a greeting begins with the usual words. */
function describe(routing: Routing): Routing {
  const hear = <R extends Route>(one: R): R => {
    const usual = one.target === 'ivr_rest' ? 'greeting_voicemail' : 'greeting_ivr'
    return one.type === 'ivr' && !one.greeting ? { ...one, greeting: usual, custom: false } : one
  }
  if (routing.type && routing.type !== 'scheduler') return hear(routing)
  const { work, other, customRoutes } = routing
  return {
    ...routing,
    ...(work && { work: hear(work) }),
    ...(other && { other: hear(other) }),
    ...(customRoutes && { customRoutes: customRoutes.map(hear) }),
  }
}

const isComplete = (routing: Routing) => JSON.stringify(describe(routing)) === JSON.stringify(routing)

const ask: Ask = command => askPatiently(sender, command)

/** Opens the editor of the number, changes something and saves it. Answers whether it could be saved at once. */
async function edit(change: (routing: ReturnType<typeof useRouting>) => void, ready?: TelnumInfo) {
  const loaded = await loadRouting(ask, number.number, ready)
  if (!loaded.ok) throw new Error('The number has not been loaded')
  const { result, unmount } = renderHook(() => useRouting(loaded.data, !!ready))
  const { isChanged } = result.current
  act(() => change(result.current))
  expect(await act(() => saveRouting(result.current)(ask))).toMatchObject({ ok: true })
  unmount()
  return isChanged
}

test('a number with a new name leads its calls where they went', async () => {
  await fc.assert(
    fc.asyncProperty(routings, menus, async (routing, held) => {
      number.routing = structuredClone(routing)
      exchange.company.menus = structuredClone(held)
      expect(await edit(({ rename }) => rename('New'))).toBe(!isComplete(routing))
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
  const off = await readNumber(ask, number.number)
  if (!off.ok) throw new Error('The number has not been read')
  const other = { type: 'external', target: '79005550199', greeting: 'greeting_duty', custom: false }
  await edit(() => (number.routing = { ...number.routing, other }), infoSwitchedOn(off.data))
  expect(number.routing).toMatchObject({ work, other })
  expect(number.routing.disabled).toBeUndefined()
})
