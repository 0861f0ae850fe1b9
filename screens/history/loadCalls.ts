import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { TEMPLATES, type Template } from '@/core/config/constants'
import { splitAccount } from '@/core/exchange/accountAddress'
import { readAnswer } from '@/core/exchange/answers'
import { askPatiently } from '@/core/exchange/ask'
import { toCode } from '@/core/exchange/refusals'
import type { Answer, Session } from '@/core/exchange/types'
import { HISTORY_OWNER_INTERNAL, type HistoryInterval } from '@/core/filters/historyFilters'
import { refreshHistoryInterval } from '@/core/filters/periods'
import { getAccounts } from '@/core/requests/employees'
import {
  historyListRequest,
  isHistoryExist,
  type CallCounts,
  type CallRecord,
  type HistoryRequestParams,
} from '@/core/requests/history'
import { HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { setHistoryAvialiableData } from '@/core/store/boundActions'
import type { HistoryPageType } from '@/core/store/slices/history'
import { store } from '@/core/store/store'
import { appendCalls, countCalls, isCall, readCalls, repeatsLastCall } from './callRows'
import { getFavorites } from './card/favorites'
import { learnNotes } from './card/notes'
import { formatFilter, LIMIT } from './formatFilter'
import type { PageFilter } from './pageFilter'
import type { ListRow } from './types'

/** What a page holds: the calls that have come so far, or why there are none. */
export interface CallList {
  template: Template
  rows: readonly ListRow[]
  /** All calls of the period, by their types. */
  counts?: CallCounts
  /** The last call is here. */
  isComplete: boolean
  /** What the first calls were asked for with; the next ones continue it. */
  question?: HistoryRequestParams
  /** The days that they are from: those of the filter's period when it was loaded. */
  htime?: HistoryInterval
}

/** Loads a page from its newest call on, for the period as it is today. */
export async function loadCalls(
  session: Session,
  page: HistoryPageType,
  filter: PageFilter,
): Promise<Answer<CallList>> {
  const htime = refreshHistoryInterval(filter.htime)
  const question = formatFilter(page, { ...filter, htime }, readAsker(session))
  if (filter.onlyFavorite) return { ok: true, data: { ...(await loadFavorites(page, question)), htime } }

  const answer = await askForCalls(session, question)
  if (!answer.ok) return answer
  learnNotes(answer.data.calls)
  const { calls, ...rest } = answer.data
  if (calls.length > 0) setHistoryAvialiableData(true)
  const template = calls.length > 0 ? TEMPLATES.HISTORY : await explainNone(session, question)
  return { ok: true, data: { ...rest, template, question, htime, rows: toRows([], calls) } }
}

/** What the next calls change of a list. */
export type Continuation = Pick<CallList, 'rows' | 'isComplete'>

/** Loads the calls behind the last one of a list. */
export async function loadMoreCalls(session: Session, { rows, question }: CallList): Promise<Answer<Continuation>> {
  const last = rows.at(-1)
  if (!question || !isCall(last)) return { ok: true, data: { rows, isComplete: true } }

  const answer = await askForCalls(session, { ...question, last_call_id: last.id })
  if (!answer.ok) return answer
  const { calls, isComplete } = answer.data
  learnNotes(calls)
  const isEnd = repeatsLastCall(rows, calls)
  return { ok: true, data: { rows: isEnd ? rows : toRows(rows, calls), isComplete: isEnd || isComplete } }
}

const toRows = (rows: readonly ListRow[], calls: readonly CallRecord[]) =>
  appendCalls(rows, calls, store.getState().login.tzo)

function readAsker(session: Session) {
  const { login, settings } = store.getState()
  return {
    role: login.role,
    tzo: login.tzo,
    deviceContacts: settings.deviceContacts,
    employees: readAnswer(session, getAccounts())?.users?.map(({ n }) => n),
  }
}

async function askForCalls(session: Session, question: HistoryRequestParams) {
  const answer = await askPatiently(session, historyListRequest(question))
  if (!answer.ok) {
    if (answer.error) crashLog('history', toCode(answer.error))
    return answer
  }

  const { Counts } = answer.data
  const calls = readCalls(answer.data)
  const left = countCalls(question.CallType, Counts) ?? Infinity
  return { ok: true, data: { calls, counts: Counts, isComplete: calls.length === 0 || left <= LIMIT } } as const
}

/** Nothing fits the filter, or there has never been a call. */
async function explainNone(session: Session, { owner, search }: HistoryRequestParams) {
  const answer = await askPatiently(session, isHistoryExist(owner === HISTORY_OWNER_INTERNAL))
  const hasCalls = !answer.ok || !!answer.data.exists
  setHistoryAvialiableData(hasCalls)
  if (hasCalls) return search ? TEMPLATES.NO_SEARCH : TEMPLATES.NO_FILTER
  crashlyticsLogMessage('@@@ HISTORY History does not exists')
  return TEMPLATES.NO_DATA
}

async function loadFavorites(page: HistoryPageType, question: HistoryRequestParams): Promise<CallList> {
  const account = store.getState().login.account ?? ''
  const { user } = splitAccount(account)
  const favorites = await getFavorites(account, question)
  const calls = page === HISTORY_TYPE_MY_CALLS ? favorites.filter(({ l }) => l === user) : favorites
  const template = calls.length > 0 ? TEMPLATES.HISTORY : TEMPLATES.NO_FILTER
  return { template, question, rows: toRows([], calls), isComplete: true }
}
