/*
 * Checks how the edits of two people to one number, and to its voice menus, end up in one record.
 * Each case of the table starts from a loaded record and lays my changes and his over it
 * separately; mergeChanges then gets mine, the loaded one and his, in that order. The last test
 * does the same for mergeMenus, with a menu that was not there when editing began.
 */
import type { CustomRoute, TelnumInfo } from '@/core/requests/numbers'
import { setKey } from '../../shared/ivr/changeMenus'
import { infoSwitchedOn } from './convertRouting'
import { mergeChanges, mergeMenus } from './mergeChanges'

/**
 * These routes carry standard greetings with `custom: false`, so the merge may swap the greeting
 * to suit the place. Led to after hours, `toAnna` comes out with 'greeting_duty' in place of
 * 'greeting_std'.
 */
const toSales = { type: 'group', target: 'sales', greeting: 'greeting_std', custom: false } as const
const toAnna = { type: 'account', target: 'anna', greeting: 'greeting_std', custom: false } as const
const toMenu = { type: 'ivr', target: 'ivr', greeting: 'greeting_ivr', custom: false } as const
const sorry = { type: 'hangup', greeting: 'greeting_offtime', custom: false } as const
/**
 * With `custom: true` the greeting is kept by fitGreeting, so 'a', 'b' or 'mine' shows whose
 * change has won.
 */
const custom = (routeId: string, greeting: string): CustomRoute => ({
  routeId,
  routeName: routeId,
  greeting,
  custom: true,
})

/**
 * Its type is that of a route and not 'scheduler', so isByRoute holds and the record itself is
 * merged as the route.
 */
const always: TelnumInfo = { tn: '7499', tnn: 'Office', ...toSales }
/**
 * Without a type, findState takes it for a number by schedule.
 */
const off: TelnumInfo = { tn: '7499', tnn: 'Office', disabled: true }
const bySchedule: TelnumInfo = {
  tn: '7499',
  type: 'scheduler',
  work: toSales,
  other: sorry,
  schedule: { Mon: [0, 60], Tue: 'holiday' },
  customRoutes: [custom('gala', 'a'), custom('fair', 'b')],
}

type Change = Partial<TelnumInfo>

// Each row holds the name, the loaded record, my changes, his changes and the expected changes,
// all three over the loaded record. In the first row Tuesday was a holiday, which toDecisions
// gives the usual hours; my 9 to 18 o'clock equals these, so only the day off counts as changed by
// me, and his [0, 90] stays.
test.each<[string, TelnumInfo, Change, Change, Change]>([
  [
    'days off and their hours: those that the app has proposed give way',
    bySchedule,
    { schedule: { Mon: [30, 60], Tue: [9 * 3600, 18 * 3600] } },
    { schedule: { Mon: 'holiday', Tue: [0, 90] } },
    { schedule: { Mon: 'holiday', Tue: [0, 90] } },
  ],
  [
    "routes of the company's own, one of which is new and one gone",
    bySchedule,
    { customRoutes: [custom('gala', 'mine'), custom('fair', 'mine')] },
    { customRoutes: [custom('fair', 'b'), custom('new', 'c')] },
    { customRoutes: [custom('fair', 'mine'), custom('new', 'c')] },
  ],
  [
    "routes of the company's own, all of which are gone",
    bySchedule,
    { customRoutes: [custom('gala', 'mine'), custom('fair', 'b')] },
    { customRoutes: undefined },
    { customRoutes: undefined },
  ],
  [
    'a night and no schedule at all',
    bySchedule,
    { other: toAnna },
    { ...toSales, work: undefined, schedule: undefined, tnn: 'Shop' },
    { ...toSales, work: undefined, schedule: undefined, tnn: 'Shop', other: { ...toAnna, greeting: 'greeting_duty' } },
  ],
  [
    'a message after hours: one that had no greeting gets the usual one from the app, which gives way',
    { ...bySchedule, other: { type: 'hangup' } },
    { other: sorry },
    { other: { ...sorry, greeting: 'his.wav', custom: true } },
    { other: { ...sorry, greeting: 'his.wav', custom: true } },
  ],
  [
    'who is on duty in place of a message without a greeting: he gets the one that was turned on',
    { ...bySchedule, other: { type: 'hangup' } },
    { other: toAnna },
    {},
    { other: { ...toAnna, greeting: 'greeting_duty' } },
  ],
  [
    'a department and a menu, whose message stays behind',
    always,
    { target: 'support' },
    { ...toMenu, greeting: 'keys.wav', custom: true },
    { target: 'support' },
  ],
  ['a greeting that is turned off and a menu, which needs one', always, { greeting: undefined }, toMenu, toMenu],
  [
    'a number that is off: both switch it on',
    off,
    { ...infoSwitchedOn(off), disabled: undefined },
    { disabled: undefined, ...toAnna },
    { disabled: undefined, ...toAnna },
  ],
])('two people change %s', (_case, loaded, mine, his, result) => {
  // A field given as undefined overwrites the loaded one, which is how a row removes a schedule.
  // toEqual treats such a field like a missing one, so `customRoutes: undefined` in the result
  // does no harm.
  const merged = mergeChanges({ ...loaded, ...mine }, loaded, { ...loaded, ...his })
  expect(merged).toEqual({ ...loaded, ...result })
})

test('a menu that the exchange has not told at first keeps its name and its other keys', () => {
  const toFax = { Button: '1', Action: 'fax', Data: 'pbx_fax' } as const
  const menus = { ivr_7499: { ID: 'ivr_7499', Name: 'Office', Items: [toFax] } }
  // My copy starts from no menus at all, so it knows key 2 but neither key 1 nor the name. Both
  // have to come from the newest menus.
  const changed = setKey({}, 'ivr_7499', { ...toFax, Button: '2' })
  expect(mergeMenus(changed, {}, menus)).toEqual(setKey(menus, 'ivr_7499', { ...toFax, Button: '2' }))
})
