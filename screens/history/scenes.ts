import type { SceneRows } from '@/core/router/sceneRow'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { PushData } from '@/core/store/slices/sessionSettings'
import type { CallCardsProps } from '@/ui/popups/swiperCardProps'
import type { AddTelnumInHistoryProps } from './card/AddTelnumInHistory'
import type { HistoryNoteProps } from './card/HistoryNote'
import type { NamedFiltersCreateProps } from './filter/NamedFiltersCreate'
import type { NamedFiltersListProps } from './filter/NamedFiltersList'
import type { ViaFilterProps } from './filter/ViaFilter'
import type { CallInfo } from './types'

interface HistoryScenes {
  history: {
    /** When the user came to the tab. */
    sceneAction?: number
    /** The missed call whose notice the user has opened. */
    pushData?: PushData
    /** Shows the calls between colleagues. */
    goInternal?: boolean
    /** A new random number each time the user comes back from a call's card. */
    showAppReview?: number
  }
  historyFilter: { page: HistoryPageType }
  historyCalendar: { page: HistoryPageType }
  viaFilter: ViaFilterProps
  statisticViaFilter: ViaFilterProps
  lists: NamedFiltersListProps
  createList: NamedFiltersCreateProps
  historyNote: HistoryNoteProps
  addTelnumInHistory: AddTelnumInHistoryProps
  historyCard: CallCardsProps<CallInfo>
}

declare module '@/core/router' {
  interface SceneProps extends HistoryScenes {}
}

const viaFilter = () => import('./filter/ViaFilter').then(file => file.ViaFilter)

export const historyScenes: SceneRows<HistoryScenes> = {
  history: {
    screen: () => import('./History').then(file => file.History),
    stack: 'historyTab',
    showsTabBar: true,
  },
  historyFilter: {
    screen: () => import('./filter/HistoryFilter').then(file => file.HistoryFilter),
    stack: 'historyTab',
  },
  historyCalendar: {
    screen: () => import('./filter/HistoryCustomPeriodCalendar').then(file => file.HistoryCustomPeriodCalendar),
    stack: 'historyTab',
  },
  viaFilter: { screen: viaFilter, stack: 'historyTab' },
  statisticViaFilter: { screen: viaFilter, stack: 'statisticTab' },
  lists: {
    screen: () => import('./filter/NamedFiltersList').then(file => file.NamedFiltersList),
    stack: ['historyTab', 'statisticTab'],
  },
  createList: {
    screen: () => import('./filter/NamedFiltersCreate').then(file => file.NamedFiltersCreate),
    stack: ['historyTab', 'statisticTab'],
  },
  historyNote: {
    screen: () => import('./card/HistoryNote').then(file => file.HistoryNote),
    entrance: 'side',
  },
  addTelnumInHistory: {
    screen: () => import('./card/AddTelnumInHistory').then(file => file.AddTelnumInHistory),
    entrance: 'side',
  },
  historyCard: { screen: () => import('./card/CallSwiperCard').then(file => file.CallSwiperCard) },
}
