import type { SceneRows } from '@/core/router/sceneRow'
import type { AccountsProps } from './Accounts'
import type { DeletedContentProps } from './DeletedContent'
import type { AccountSelectSimProps } from './sims/AccountSelectSim'
import type { SimCardProps } from './sims/SimCard'
import type { SimCardAddAccountProps } from './sims/SimCardAddAccount'
import type { SimCardEditProps } from './sims/SimCardEdit'

interface EmployeeScenes {
  accounts: AccountsProps
  deletedContent: DeletedContentProps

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
  deletedContent: {
    screen: () => import('./DeletedContent').then(file => file.DeletedContent),
    stack: 'settingsTab',
    swipeBack: false,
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
