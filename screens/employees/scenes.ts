import type { SceneRows } from '@/core/router/sceneRow'
import type { AccountsProps } from './Accounts'
import type { PermissionsSettingsProps } from './avatar/PermissionsSettings'
import type { AccountCardProps } from './card/AccountCard'
import type { DeletedContentProps } from './DeletedContent'
import type { AccountEditProps } from './editor/AccountEdit'
import type { AccountSelectSimProps } from './sims/AccountSelectSim'
import type { SimCardProps } from './sims/SimCard'
import type { SimCardAddAccountProps } from './sims/SimCardAddAccount'
import type { SimCardEditProps } from './sims/SimCardEdit'

interface EmployeeScenes {
  accounts: AccountsProps
  accountProfile: AccountCardProps
  accountEdit: AccountEditProps
  accountAdd: object
  deletedContent: DeletedContentProps

  profileAccount: object
  profileEdit: object
  permissionsSettings: PermissionsSettingsProps

  simCards: object
  simCard: SimCardProps
  simCardEdit: SimCardEditProps
  simCardAddAccount: SimCardAddAccountProps
  accountsSelectSim: AccountSelectSimProps
}

declare module '@/core/router' {
  interface SceneProps extends EmployeeScenes {}
}

export const employeeScenes: SceneRows<EmployeeScenes> = {
  accounts: {
    screen: () => import('./Accounts').then(file => file.Accounts),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  accountProfile: {
    screen: () => import('./card/AccountCard').then(file => file.AccountCard),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  accountEdit: {
    screen: () => import('./editor/AccountEdit').then(file => file.AccountEdit),
    stack: 'settingsTab',
  },
  accountAdd: {
    screen: () => import('./editor/AccountEdit').then(file => file.AccountAdd),
    stack: 'settingsTab',
  },
  deletedContent: {
    screen: () => import('./DeletedContent').then(file => file.DeletedContent),
    stack: 'settingsTab',
    swipeBack: false,
  },

  profileAccount: {
    screen: () => import('./card/ProfileAccount').then(file => file.ProfileAccount),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  profileEdit: {
    screen: () => import('./editor/ProfileEdit').then(file => file.ProfileEdit),
    stack: 'settingsTab',
  },
  permissionsSettings: {
    screen: () => import('./avatar/PermissionsSettings').then(file => file.PermissionsSettings),
    stack: 'settingsTab',
    showsTabBar: true,
  },

  simCards: {
    screen: () => import('./sims/SimCards').then(file => file.SimCards),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  simCard: {
    screen: () => import('./sims/SimCard').then(file => file.SimCard),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  simCardEdit: {
    screen: () => import('./sims/SimCardEdit').then(file => file.SimCardEdit),
    stack: 'settingsTab',
  },
  simCardAddAccount: {
    screen: () => import('./sims/SimCardAddAccount').then(file => file.SimCardAddAccount),
    stack: 'settingsTab',
  },
  accountsSelectSim: {
    screen: () => import('./sims/AccountSelectSim').then(file => file.AccountSelectSim),
    stack: 'settingsTab',
  },
}
