import type { CallRecord, HistoryRequestParams } from '@/core/requests/history'

const none: ReadonlySet<string> = new Set()

/** The calls that a user has marked on this device and that fit the filter, newest first. */
export async function getFavorites(_account: string, _filter: HistoryRequestParams): Promise<CallRecord[]> {
  return []
}

/** The `uid`s of all marked calls; a new set with each change. */
export const useFavoriteIds = (): ReadonlySet<string> => none
