import type { ServerNotification } from '@/core/requests/notification'
import type { SceneRows } from '@/core/router/sceneRow'
import type { StoryCard } from './year/types'

interface NewsScenes {
  news: {
    /** What is newer than this version is shown. */
    oldVersion?: string | null
    /** False: the badge of the settings can only lose by it. */
    withUpdateIndicator?: boolean
    onClose?: () => void
  }
  notification: { data: ServerNotification['data']; onPress?: () => void }
  /** The page with the company's year. */
  nyStatisticAnnounce: { url: string; onClose?: () => void }
  /** The year of the company. */
  storyCard: {
    partner?: string
    cards?: readonly StoryCard[]
    /** The cards stand one upon the other. */
    isVertical?: boolean
  }
  survey: object
}

declare module '@/core/router' {
  interface SceneProps extends NewsScenes {}
}

export const newsScenes: SceneRows<NewsScenes> = {
  news: { screen: () => import('./News').then(file => file.News) },
  notification: { screen: () => import('./Notification').then(file => file.Notification) },
  nyStatisticAnnounce: { screen: () => import('./NyStatisticAnnounce').then(file => file.NyStatisticAnnounce) },
  storyCard: { screen: () => import('./year/StatisticSwiper').then(file => file.StatisticSwiper) },
  survey: {
    screen: () => import('./survey/Survey').then(file => file.Survey),
    stack: 'settingsTab',
    showsTabBar: true,
  },
}
