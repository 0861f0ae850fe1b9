import type { SceneRows } from '@/core/router/sceneRow'
import type { GroupsPickerProps, PickerProps } from './types'

interface PickerScenes {
  /** Picks one employee, by login. */
  selectAccountPage: PickerProps
  /** Picks one department, by id. */
  selectGroupPage: PickerProps
  /** Picks any number of departments. */
  selectGroupsMultiple: GroupsPickerProps
}

declare module '@/core/router' {
  interface SceneProps extends PickerScenes {}
}

export const pickerScenes: SceneRows<PickerScenes> = {
  selectAccountPage: {
    screen: () => import('./SelectAccountPage').then(file => file.SelectAccountPage),
    stack: 'settingsTab',
  },
  selectGroupPage: {
    screen: () => import('./SelectGroupPage').then(file => file.SelectGroupPage),
    stack: 'settingsTab',
  },
  selectGroupsMultiple: {
    screen: () => import('./SelectGroupMultiple').then(file => file.SelectGroupMultiple),
    stack: 'settingsTab',
  },
}
