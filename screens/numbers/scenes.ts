import type { SceneRows } from '@/core/router/sceneRow'
import type { PathEditProps } from './editor/PathEdit'
import type { PhoneEditProps } from './editor/PhoneEdit'
import type { TimeZonesProps } from './hours/TimeZones'
import type { WorkTimeEditProps } from './hours/WorkTimeEdit'
import type { PhoneProps } from './Phone'
import type { PhonesProps } from './Phones'

interface NumberScenes {
  phones: PhonesProps
  phoneItem: PhoneProps
  phoneEdit: PhoneEditProps
  pathEdit: PathEditProps
  workTimeEdit: WorkTimeEditProps
  timeZones: TimeZonesProps
  intervalWeek: object
  intervalDate: object
}

declare module '@/core/router' {
  interface SceneProps extends NumberScenes {}
}

const interval = { screen: () => import('./hours/Interval').then(file => file.Interval), stack: 'settingsTab' } as const

export const numberScenes: SceneRows<NumberScenes> = {
  phones: {
    screen: () => import('./Phones').then(file => file.Phones),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  phoneItem: {
    screen: () => import('./Phone').then(file => file.Phone),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  phoneEdit: {
    screen: () => import('./editor/PhoneEdit').then(file => file.PhoneEdit),
    stack: 'settingsTab',
  },
  pathEdit: {
    screen: () => import('./editor/PathEdit').then(file => file.PathEdit),
    stack: 'settingsTab',
    swipeBack: false, // it is left only when the route leads somewhere
  },
  workTimeEdit: {
    screen: () => import('./hours/WorkTimeEdit').then(file => file.WorkTimeEdit),
    stack: 'settingsTab',
  },
  timeZones: {
    screen: () => import('./hours/TimeZones').then(file => file.TimeZones),
    stack: 'settingsTab',
  },
  intervalWeek: { ...interval, title: 'WORK_EDIT_INTERVAL' },
  intervalDate: { ...interval, title: 'WORK_EDIT_INTERVAL_DATE' },
}
