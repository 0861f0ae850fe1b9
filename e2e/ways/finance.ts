import type { Ways } from './way'

export const financeWays: Ways = {
  finance: ['tab_tariff', 'total'],
  'finance operations': ['tab_tariff', 'all_operations', 'charges'],
}
