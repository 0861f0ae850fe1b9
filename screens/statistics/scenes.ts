import type { SceneRows } from '@/core/router/sceneRow'
import type { StatisticsProps } from './Statistics'

interface StatisticScenes {
  statistics: StatisticsProps
}

declare module '@/core/router' {
  interface SceneProps extends StatisticScenes {}
}

export const statisticScenes: SceneRows<StatisticScenes> = {
  statistics: {
    screen: () => import('./Statistics').then(file => file.Statistics),
    stack: 'statisticTab',
    showsTabBar: true,
  },
}
