import type { CustomRoute, IvrMenuItem, TelnumInfo } from '@/core/requests/numbers'
import { mergeChanges, mergeMenus } from './mergeChanges'

const toSales = { type: 'group', target: 'sales', greeting: 'greeting_std' } as const
const toAnna = { type: 'account', target: 'anna' } as const
const sorry = { type: 'hangup', greeting: 'greeting_offtime' } as const
const custom = (routeId: string, greeting: string): CustomRoute => ({ routeId, routeName: routeId, greeting })

const always: TelnumInfo = { tn: '7499', tnn: 'Office', ...toSales }
const bySchedule: TelnumInfo = {
  tn: '7499',
  type: 'scheduler',
  work: toSales,
  other: sorry,
  schedule: { Mon: [0, 60], Tue: 'holiday' },
  customRoutes: [custom('gala', 'a'), custom('fair', 'b')],
}

type Change = Partial<TelnumInfo>

test.each<[string, TelnumInfo, Change, Change, Change]>([
  ['a name and a new way', always, { tnn: 'Shop' }, toAnna, { tnn: 'Shop', ...toAnna }],
  ['a name and the end of its calls', always, { tnn: 'Shop' }, { disabled: true }, { tnn: 'Shop', disabled: true }],
  ['a greeting and another target', always, { greeting: 'own' }, toAnna, { greeting: 'own' }],
  ['routes by day and at night', bySchedule, { work: toAnna }, { other: toAnna }, { work: toAnna, other: toAnna }],
  [
    'hours of two days',
    bySchedule,
    { schedule: { Mon: 'holiday', Tue: 'holiday' } },
    { schedule: { Mon: [0, 60], Tue: [0, 90] } },
    { schedule: { Mon: 'holiday', Tue: [0, 90] } },
  ],
  [
    'routes of the company, one of which is new',
    bySchedule,
    { customRoutes: [custom('gala', 'mine'), custom('fair', 'b')] },
    { customRoutes: [custom('gala', 'a'), custom('fair', 'his'), custom('new', 'c')] },
    { customRoutes: [custom('gala', 'mine'), custom('fair', 'his'), custom('new', 'c')] },
  ],
  ['the mode and a route that it leaves aside', bySchedule, toAnna, { work: toAnna }, { ...toAnna, work: toAnna }],
  [
    'a night and no schedule at all',
    bySchedule,
    { other: toAnna },
    { ...toSales, work: undefined, tnn: 'Shop' },
    { other: toAnna, tnn: 'Shop' },
  ],
])('two people change %s', (_case, loaded, mine, his, result) => {
  const merged = mergeChanges({ ...loaded, ...mine }, loaded, { ...loaded, ...his })
  expect(merged).toEqual({ ...loaded, ...result })
})

test('two people change, add and remove keys of one menu', () => {
  const menu = (keys: Record<string, string>, voice?: string) => ({
    a: {
      ID: 'a',
      voice,
      Items: Object.entries(keys).map(([Button, Data]): IvrMenuItem => ({ Button, Action: 'acc', Data })),
    },
  })
  const loaded = menu({ 1: 'anna', 2: 'boris', 3: 'clara', 4: 'dina' })
  const mine = menu({ 1: 'mine', 2: 'boris', 4: 'dina', 6: 'mine' }, 'own')
  const his = menu({ 1: 'anna', 2: 'his', 3: 'clara', 5: 'his' })
  expect(mergeMenus(mine, loaded, his)).toEqual(menu({ 1: 'mine', 2: 'his', 5: 'his', 6: 'mine' }, 'own'))
})
