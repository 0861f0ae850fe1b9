import type { CustomRoute, TelnumInfo } from '@/core/requests/numbers'
import { mergeChanges } from './mergeChanges'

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
