import type { SceneRows } from '@/core/router/sceneRow'

interface DashboardScenes {
  dashboard: {
    /** When the user came to the tab. */
    sceneAction?: number
  }
}

declare module '@/core/router' {
  interface SceneProps extends DashboardScenes {}
}

export const dashboardScenes: SceneRows<DashboardScenes> = {
  dashboard: {
    screen: () => import('./Dashboard').then(file => file.Dashboard),
    stack: 'dashboardTab',
    showsTabBar: true,
  },
}
