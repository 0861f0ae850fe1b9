import type { SceneRows } from '@/core/router/sceneRow'
import type { SwiperCardProps } from '@/ui/popups/swiperCardProps'
import type { RankedEmployee } from './employees/employees'
import type { CustomPeriodCalendarProps } from './periods/CustomPeriodCalendar'
import type { StatisticCardProps } from './employees/StatisticCard'
import type { StatisticFilterProps } from './StatisticFilter'
import type { StatisticsProps } from './Statistics'

interface StatisticScenes {
  statistics: StatisticsProps
  statisticCard: SwiperCardProps<RankedEmployee>
  statisticEmployeesCalendar: object
  customPeriodCalendar: CustomPeriodCalendarProps
  statisticFilter: StatisticFilterProps
  statisticCall: StatisticCardProps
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
  statisticCard: { screen: () => import('@/ui/popups/SwiperCard').then(file => file.SwiperCard) },
  statisticEmployeesCalendar: {
    screen: () =>
      import('./periods/StatisticEmployeesCustomPeriodCalendar').then(
        file => file.StatisticEmployeesCustomPeriodCalendar,
      ),
    stack: 'statisticTab',
  },
  customPeriodCalendar: {
    screen: () => import('./periods/CustomPeriodCalendar').then(file => file.CustomPeriodCalendar),
    stack: 'statisticTab',
  },
  statisticFilter: {
    screen: () => import('./StatisticFilter').then(file => file.StatisticFilter),
    stack: 'statisticTab',
  },
  statisticCall: { screen: () => import('./employees/StatisticCall').then(file => file.StatisticCall) },
}
