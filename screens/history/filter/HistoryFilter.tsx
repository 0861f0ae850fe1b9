import type { HistoryPageType } from '@/core/store/slices/history'

/** Chooses which calls a page shows, but for their period. */
export function HistoryFilter(_props: { page: HistoryPageType }) {
  return null
}
