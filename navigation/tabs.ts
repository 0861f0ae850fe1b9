import type { IconName } from '@/assets/icon_sets/names'
import { userAccessDashboard, userAccessStatistic, userAccessTariff } from '@/core/access/access'
import { DISPLAY_TARIFF } from '@/core/config/constants'
import type { AccessRights } from '@/core/requests/loginResult'
import type { SceneKey } from '@/core/router'
import type { StackName } from '@/core/router/sceneRow'
import type { TextKey } from '@/texts/keys'

export interface TabInfo {
  stack: StackName
  /** The scene that its stack begins with. */
  root: SceneKey
  title: TextKey
  icon: IconName
  isAllowed?: (rights: AccessRights) => boolean
}

const tabs: readonly TabInfo[] = [
  { stack: 'dashboardTab', root: 'dashboard', title: 'DASHBOARD', icon: 'summary', isAllowed: userAccessDashboard },
  { stack: 'historyTab', root: 'history', title: 'HISTORY', icon: 'history' },
  {
    stack: 'statisticTab',
    root: 'statistics',
    title: 'STATISTICS',
    icon: 'statistics',
    isAllowed: userAccessStatistic,
  },
  {
    stack: 'financeTab',
    root: 'tariff',
    title: 'TARIFF',
    icon: 'finances',
    isAllowed: rights => DISPLAY_TARIFF && userAccessTariff(rights),
  },
  { stack: 'settingsTab', root: 'settings', title: 'SETTINGS', icon: 'settings' },
]

/** The tabs that these rights open. */
export const tabsArray = (rights: AccessRights | null | undefined) =>
  tabs.filter(({ isAllowed }) => !isAllowed || isAllowed(rights ?? {}))

export const isTabRoot = (scene: string) => tabs.some(tab => tab.root === scene)

export const findTab = (stack: StackName) => tabs.find(tab => tab.stack === stack)
