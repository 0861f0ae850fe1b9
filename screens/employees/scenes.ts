import type { SceneRows } from '@/core/router/sceneRow'
import type { AccountsProps } from './Accounts'

interface EmployeeScenes {
  accounts: AccountsProps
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
}
