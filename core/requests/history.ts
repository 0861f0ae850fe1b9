import type { HistoryCallType, HistoryOwner, SearchHelper } from '@/core/filters/historyFilters'
import { byAnyAnswer, byEmptyAnswer, byTrue } from '@/core/session/done'
import { isDone, type Command } from '@/core/session/types'
import { statisticDayUTCFormat, type DateValue } from '@/core/utils/dates'

export interface HistoryRequestParams {
  start: DateValue
  end: DateValue
  /** All of them without it. */
  Limit?: number
  CallType: HistoryCallType
  /** Which side answered, when the search text names one. */
  dest?: string
  search?: SearchHelper | { query: string } | null
  /** All that the user may see without it. */
  owner?: HistoryOwner
  /** Continues the list behind this call. */
  last_call_id?: CallRecord['id'] | null
  via?: string[]
  group?: string
  emotionality?: boolean
}

export interface CallRecord {
  /** Its place in the list: the last one shown leads to the next page. */
  id: string | number
  /** The call itself: notes and favourites are kept under it. */
  uid: string
  /** Start, UTC. */
  s: string
  t: 'in' | 'out' | 'missed' | 'noanswer' | 'inner'
  /** The side that answered. */
  o?: 'fax' | 'am' | 'ivr' | 'offtime' | 'hello' | 'onduty' | 'group' | 'acc' | 'tn'
  /** Name and login of who answered. */
  n?: string
  l?: string
  /** The client's number, plain and formatted; between employees the other one's login. */
  tn?: string
  ftn?: string
  /** The outside number of a call on duty. */
  fr?: string
  /** The company number that the call went through. */
  via?: string
  fvia?: string
  viaName?: string
  /** Seconds talked and waited. */
  d?: number
  w?: number
  /** Milliseconds; 0 without a recording. */
  recordDuration?: number
  url?: string
  emotion?: unknown
  grade?: number
  calltrack?: string | number
  nt?: string
}

export interface HistoryPage {
  /** Pairs of a day and its calls. */
  Calls: [day: string, calls: CallRecord[]][]
  Counts?: CallCounts
}

export type CallCounts = Partial<Record<'total' | 'in' | 'out' | 'missed' | 'noanswer', number>>

export interface CallNote {
  /** When the call started, ISO 8601 in UTC. */
  start: string
  uid: string
  text: string
  author: string
}

/** A saved set of company numbers. */
export interface NamedFilter {
  name: string
  items: string[]
}

interface NamedNumbers {
  name: string
  numbers: string[]
}

export interface CompanyTelnum {
  name: string
  formattedName?: string
  tnn?: string
}

export interface BlackListSettings {
  blockAnonyms?: boolean
  [other: string]: unknown
}

/** Blocked numbers, and prefixes that end in "*", each with its reason. */
export type BlackListEntries = Record<string, string>

export interface BlackListData {
  settings?: BlackListSettings
  telnums?: BlackListEntries
  callsCounts?: { bl?: { n: string; week: number; year: number }[] }
}

/** One page of calls. */
export function historyListRequest(params: HistoryRequestParams): Command<HistoryPage> {
  return {
    '': 'gethistory',
    compact: true,
    newApi: true,
    owner: params.owner,
    start: statisticDayUTCFormat(params.start),
    end: statisticDayUTCFormat(params.end),
    Limit: params.Limit,
    dest: params.dest,
    CallType: params.CallType,
    last_call_id: params.last_call_id,
    search: params.search,
    counted: 1,
    via: params.via,
    group: params.group,
    emotionality: params.emotionality ? 'emotional' : '',
    notes: true,
  }
}

/** Whether there have been any calls at all. */
export function isHistoryExist(inner?: boolean): Command<{ exists?: boolean }> {
  return { '': 'historyexists', inner }
}

export function createOrUpdateNote({ start, uid, text, author }: CallNote): Command<unknown> {
  return { '': 'createorupdatenote', start, uid, text, author, [isDone]: byEmptyAnswer }
}

export function deleteNote({ start, uid }: Pick<CallNote, 'start' | 'uid'>): Command<unknown> {
  return { '': 'deletenote', start, uid, [isDone]: byEmptyAnswer }
}

/** The company's saved sets of numbers, by their id. */
export function getNamedFilters(): Command<Record<string, NamedFilter>> {
  return { '': 'getnamedfilters' }
}

export function addNamedFilter({ name, numbers }: NamedNumbers): Command<unknown> {
  return { '': 'addnamedfilter', data: { name, items: numbers }, [isDone]: byAnyAnswer }
}

export function editNamedFilter({ name, numbers, id }: NamedNumbers & { id: string }): Command<unknown> {
  return { '': 'editnamedfilter', data: { name, items: numbers }, id, [isDone]: byAnyAnswer }
}

export function deleteNamedFilter({ id }: { id: string }): Command<unknown> {
  return { '': 'deletenamedfilter', id, [isDone]: byAnyAnswer }
}

/** The company's numbers as filters name them. */
export function getCompanyTelnums(): Command<CompanyTelnum[]> {
  return { '': 'getcompanytelnums' }
}

export function getBlackList(): Command<BlackListData> {
  return { '': 'getblacklist', [isDone]: byTrue }
}

/** Replaces the whole list. */
export function setBlackList(fields: Pick<BlackListData, 'settings' | 'telnums'> = {}): Command<unknown> {
  return { '': 'setblacklist', ...fields, [isDone]: byTrue }
}
