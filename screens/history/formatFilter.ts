import {
  HISTORY_OWNER_COMPANY,
  HISTORY_OWNER_INTERNAL,
  HISTORY_OWNER_MY,
  type HistoryOwner,
} from '@/core/filters/historyFilters'
import type { HistoryRequestParams } from '@/core/requests/history'
import { HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { DeviceContacts } from '@/core/store/slices/settings'
import { isObjectEmpty } from '@/core/utils/collections'
import { setTzoDate } from '@/core/utils/dates'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { formatSearchToPhone } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'
import { destinationNames } from './answeringSides'
import type { PageFilter } from './pageFilter'

/** Calls of one answer. */
export const LIMIT = 20

/** Who asks. */
export interface Asker {
  role?: string
  /** The domain's offset from UTC. */
  tzo?: number
  deviceContacts?: DeviceContacts | null
  /** Names of the company's employees, as far as they are known. */
  employees?: readonly string[]
}

/** The question for the first calls of a page. */
export function formatFilter(page: HistoryPageType, filter: PageFilter, asker: Asker): HistoryRequestParams {
  const { htype, htime, via, emotion } = filter
  const isInternal = page === HISTORY_TYPE_INTERNAL
  return {
    start: setTzoDate(htime.dateFrom, asker.tzo),
    end: setTzoDate(htime.dateTo, asker.tzo),
    Limit: LIMIT,
    CallType: htype,
    dest: findDestination(filter.searchQuery),
    search: findSearch(filter, asker),
    owner: findOwner(page, asker.role),
    via: !isInternal && via.numbers?.length ? via.numbers : undefined,
    group: isInternal ? via.id : undefined,
    emotionality: !isInternal && emotion,
  }
}

/** Whose calls a page shows. */
export function findOwner(page: HistoryPageType, role: string | undefined): HistoryOwner {
  if (page === HISTORY_TYPE_INTERNAL) return HISTORY_OWNER_INTERNAL
  return page === HISTORY_TYPE_MY_CALLS || role === 'r' ? HISTORY_OWNER_MY : HISTORY_OWNER_COMPANY
}

function findSearch({ searchQuery, searchHelper }: PageFilter, asker: Asker): HistoryRequestParams['search'] {
  if (!isObjectEmpty(searchHelper)) return searchHelper
  if (!searchQuery) return null

  const text = replaceSpacesWithOne(searchQuery)
  return { query: findContactNumber(text, asker) ?? formatSearchToPhone(text) ?? '' }
}

/** The exchange knows nothing of the user's phone book: a name from there is searched by its number. */
function findContactNumber(name: string, { deviceContacts, employees = [] }: Asker) {
  const isSame = (other: string) => other.toLowerCase() === name.toLowerCase()
  if (employees.some(isSame)) return undefined
  return deviceContacts?.contacts.find(([, contact]) => isSame(contact))?.[0]
}

/** The kind of answering side that a search text names; "" for none. */
function findDestination(searchQuery: string | null) {
  const text = searchQuery?.trim().toLowerCase()
  if (!text) return undefined
  const found = Object.entries(destinationNames).findLast(([, key]) => currentTexts[key].toLowerCase().includes(text))
  return found?.[0] ?? ''
}
