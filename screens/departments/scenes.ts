import type { SceneRows } from '@/core/router/sceneRow'
import type { GroupProps } from './card/Group'
import type { GroupAddProps, GroupEditProps } from './editor/GroupEdit'
import type { GroupsProps } from './Groups'
import type { GroupAccountsAddProps } from './members/GroupAccountsAdd'
import type { GroupAccountsListProps } from './members/GroupAccountsList'
import type { GroupSelectTimeoutProps } from './noAnswer/GroupSelectTimeout'
import type { GroupTimeoutSettingsProps } from './noAnswer/GroupTimeoutSettings'
import type { PatienceProps } from './patience/usePatienceDraft'

interface DepartmentScenes {
  groups: GroupsProps
  groupItem: GroupProps
  groupAdd: GroupAddProps
  groupEdit: GroupEditProps

  groupAccounts: GroupAccountsListProps
  groupAccountsAdd: GroupAccountsAddProps
  groupTimeout: GroupTimeoutSettingsProps
  groupSelectTimeout: GroupSelectTimeoutProps
  groupAdvancedNew: PatienceProps
  /** For an exchange that knows no queue. */
  groupAdvanced: PatienceProps
}

declare module '@/core/router' {
  interface SceneProps extends DepartmentScenes {}
}

export const departmentScenes: SceneRows<DepartmentScenes> = {
  groups: {
    screen: () => import('./Groups').then(file => file.Groups),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  groupItem: {
    screen: () => import('./card/Group').then(file => file.Group),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  groupAdd: {
    screen: () => import('./editor/GroupEdit').then(file => file.GroupAdd),
    stack: 'settingsTab',
  },
  groupEdit: {
    screen: () => import('./editor/GroupEdit').then(file => file.GroupEdit),
    stack: 'settingsTab',
  },

  groupAccounts: {
    screen: () => import('./members/GroupAccountsList').then(file => file.GroupAccountsList),
    stack: 'settingsTab',
  },
  groupAccountsAdd: {
    screen: () => import('./members/GroupAccountsAdd').then(file => file.GroupAccountsAdd),
    stack: 'settingsTab',
  },
  groupTimeout: {
    screen: () => import('./noAnswer/GroupTimeoutSettings').then(file => file.GroupTimeoutSettings),
    stack: 'settingsTab',
    swipeBack: false, // an outside number must be whole
  },
  groupSelectTimeout: {
    screen: () => import('./noAnswer/GroupSelectTimeout').then(file => file.GroupSelectTimeout),
    stack: 'settingsTab',
  },
  groupAdvancedNew: {
    screen: () => import('./patience/GroupAdvanced').then(file => file.GroupAdvanced),
    stack: 'settingsTab',
  },
  groupAdvanced: {
    screen: () => import('./patience/GroupAdvancedSettings').then(file => file.GroupAdvancedSettings),
    stack: 'settingsTab',
  },
}
