import { userAccessDashboard, userAccessStatistic, userAccessTariff } from '@/core/access/access'
import type { AccessRights } from '@/core/access/types'
import { DISPLAY_TARIFF } from '@/core/config/constants'
import type { TextKey } from '@/texts/keys'
import type { StackName } from './sceneRow'
import { sceneTable } from './sceneTable'

export interface TabInfo {
  stack: StackName
  /** The first scene of its stack. */
  root: string
  title: TextKey
  icon: string
  testID: string
  isAllowed?: (rights: AccessRights) => boolean
}

const tabs: readonly TabInfo[] = [
  {
    stack: 'dashboardTab',
    root: 'dashboard',
    title: 'DASHBOARD',
    icon: 'summary',
    testID: 'tab_dashboard',
    isAllowed: userAccessDashboard,
  },
  { stack: 'historyTab', root: 'history', title: 'HISTORY', icon: 'history', testID: 'tab_history' },
  {
    stack: 'statisticTab',
    root: 'statistics',
    title: 'STATISTICS',
    icon: 'statistics',
    testID: 'tab_statistics',
    isAllowed: userAccessStatistic,
  },
  {
    stack: 'financeTab',
    root: 'tariff',
    title: 'TARIFF',
    icon: 'finances',
    testID: 'tab_tariff',
    isAllowed: rights => DISPLAY_TARIFF && userAccessTariff(rights),
  },
  { stack: 'settingsTab', root: 'settings', title: 'SETTINGS', icon: 'settings', testID: 'tab_settings' },
]

/** The tabs that these rights open, in their order. A tab whose first scene isn't built yet is left out. */
export const tabsArray = (rights: AccessRights) =>
  tabs.filter(({ root, isAllowed }) => root in sceneTable && (!isAllowed || isAllowed(rights)))

export const isTabRoot = (scene: string) => tabs.some(tab => tab.root === scene)
