import type { HistoryPageType } from '@/core/store/slices/history'

/** Chooses any days as the period of a page. */
export function HistoryCustomPeriodCalendar(_props: { page: HistoryPageType }) {
  return null
}
