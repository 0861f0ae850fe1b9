import { byAnyAnswer, byEmptyAnswer, byTrue } from '@/core/exchange/done'
import {
  anything,
  byKey,
  extra,
  flag,
  list,
  maybe,
  number,
  or,
  readOnly,
  record,
  text,
  tuple,
  word,
  type Kind,
  type Of,
} from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'
import type { HistoryCallType, HistoryOwner, SearchHelper } from '@/core/filters/historyFilters'
import { statisticDayUTCFormat, toDomainTime, type DateValue } from '@/core/utils/dates'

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

/** Goes back as it came: it leads to the calls behind this one. */
const place: Kind<string | number> = value => (typeof value === 'string' || typeof value === 'number' ? value : null)

const moment: Kind<string> = value => (typeof value === 'string' && toDomainTime(value).isValid() ? value : null)

export const callRecord = record(
  {
    /** Its place in the list: the last one shown leads to the next page. */
    id: place,
    /** The call itself: notes and favourites are kept under it. */
    uid: text,
    /** Start, UTC. */
    s: moment,
  },
  {
    t: word<'in' | 'out' | 'missed' | 'noanswer' | 'inner'>(),
    /** The side that answered. */
    o: word<'fax' | 'am' | 'ivr' | 'offtime' | 'hello' | 'onduty' | 'group' | 'acc' | 'tn'>(),
    /** Name and login of who answered. */
    n: text,
    l: text,
    /** The client's number, plain and formatted; between employees the other one's login. */
    tn: text,
    ftn: text,
    /** The outside number of a call on duty. */
    fr: text,
    /** The company number that the call went through. */
    via: text,
    fvia: text,
    viaName: text,
    /** Seconds talked and waited. */
    d: number,
    w: number,
    /** Milliseconds; 0 without a recording. */
    recordDuration: number,
    url: text,
    emotion: anything,
    grade: number,
    calltrack: text,
    nt: text,
  },
)
export type CallRecord = Of<typeof callRecord>

const counts = record({}, { total: number, in: number, out: number, missed: number, noanswer: number })
export type CallCounts = Of<typeof counts>

/** Pairs of a day and its calls. */
const historyPage = readOnly(record({ Calls: list(tuple(or(text, ''), list(callRecord))) }, { Counts: counts }))
export type HistoryPage = Of<typeof historyPage>

/** Without a word there have been none. */
const existence = record({ exists: maybe(flag) }, {})

export interface CallNote {
  /** When the call started, ISO 8601 in UTC. */
  start: string
  uid: string
  text: string
  author: string
}

/** A saved set of company numbers. */
const namedFilter = record({ name: text, items: list(text) }, {})

interface NamedNumbers {
  name: string
  numbers: string[]
}

const companyTelnum = record({ name: text }, { formattedName: text, tnn: text })
export type CompanyTelnum = Of<typeof companyTelnum>

const blackListSettings = record({}, { blockAnonyms: flag })
export type BlackListSettings = Of<typeof blackListSettings>

/** Blocked numbers, and prefixes that end in "*", each with its reason, if there is one. */
const blackListEntries = byKey(or(text, ''))
export type BlackListEntries = Of<typeof blackListEntries>

const callsCounts = record({}, { bl: list(record({ n: text }, { week: number, year: number })) })

const blackList = record(
  {},
  {
    settings: blackListSettings,
    telnums: blackListEntries,
    callsCounts: extra(callsCounts),
  },
)

/** One page of calls. */
export function historyListRequest(params: HistoryRequestParams) {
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
    [reply]: historyPage,
  } satisfies Command
}

/** Whether there have been any calls at all. */
export const isHistoryExist = (inner?: boolean) =>
  ({ '': 'historyexists', inner, [reply]: existence }) satisfies Command

export function createOrUpdateNote({ start, uid, text, author }: CallNote): Command<unknown> {
  return { '': 'createorupdatenote', start, uid, text, author, [isDone]: byEmptyAnswer }
}

export function deleteNote({ start, uid }: Pick<CallNote, 'start' | 'uid'>): Command<unknown> {
  return { '': 'deletenote', start, uid, [isDone]: byEmptyAnswer }
}

/** The company's saved sets of numbers, by their id. Whoever edits one says which. */
export const getNamedFilters = (edited?: string) =>
  ({
    '': 'getnamedfilters',
    [reply]: byKey(namedFilter, id => id === edited),
  }) satisfies Command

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
export const getCompanyTelnums = () =>
  ({ '': 'getcompanytelnums', [reply]: readOnly(list(companyTelnum)) }) satisfies Command

export const getBlackList = () => ({ '': 'getblacklist', [reply]: blackList, [isDone]: byTrue }) satisfies Command

/** Replaces the whole list. */
export function setBlackList(fields: Pick<Of<typeof blackList>, 'settings' | 'telnums'> = {}): Command<unknown> {
  return { '': 'setblacklist', ...fields, [isDone]: byTrue }
}
