import { useEffect, useSyncExternalStore } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent, amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { byKey, type Of } from '@/core/exchange/kinds'
import { receive } from '@/core/exchange/receive'
import { callRecord, type CallRecord, type HistoryRequestParams } from '@/core/requests/history'
import { CustomErrorAlert } from '@/core/router/alerts'
import { store, useAppSelector } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { makeCallTest } from './makeCallTest'

/** Marked calls by their `uid`. They are kept on this device only, an entry for each account. */
const savedCalls = byKey(callRecord)
type Favorites = Of<typeof savedCalls>

/** Characters of an entry: Android can't read back one that is longer than 2 MB. */
const LONGEST = 1_000_000

const keyOf = (account: string) => `favorites|${account}`

async function read(account: string): Promise<Favorites> {
  const saved = await storage.get(keyOf(account))
  try {
    return receive(savedCalls, JSON.parse(saved ?? '{}'), 'favorites').value ?? {}
  } catch {
    return {}
  }
}

async function write(account: string, favorites: Favorites) {
  const text = JSON.stringify(favorites)
  if (text.length > LONGEST) throw new Error('Too many favourites')
  await storage.set(keyOf(account), text)
  show(account, favorites)
}

let last: Promise<unknown> = Promise.resolve()

/** Each change begins with what the one before it has left. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = last.then(work)
  last = turn.catch(() => {})
  return turn
}

/** The calls that a user has marked on this device and that fit the filter, newest first. */
export async function getFavorites(account: string, filter: HistoryRequestParams): Promise<CallRecord[]> {
  const favorites = await inTurn(() => read(account)).catch(() => ({}))
  return Object.values(favorites)
    .filter(makeCallTest(filter))
    .sort((one, other) => (one.s < other.s ? 1 : one.s > other.s ? -1 : 0)) // times: Android is slow to order by a language
}

/** Marks a call, or takes its mark away. A mark shows once it is saved; the user is told when it can't be. */
export async function toggleFavorite(call: CallRecord) {
  const account = store.getState().login.account ?? ''
  try {
    const isMarked = await inTurn(async () => {
      const { [call.uid]: marked, ...others } = await read(account)
      await write(account, marked ? others : { ...others, [call.uid]: call })
      return !marked
    })
    reportMark(isMarked)
  } catch {
    CustomErrorAlert({ thirdLayout: true })
  }
}

function reportMark(isMarked: boolean) {
  analyticsEvent(isMarked ? 'favourite_call_add' : 'favourite_call_del')
  if (isMarked) void amplitudeCountedEvent(ampEvents.FAVORITE_ADD)
  else amplitudeEvent(ampEvents.FAVORITE_REMOVE)
}

/** Brings the kept record of a marked call up to date. */
export async function refreshFavorite(call: CallRecord) {
  const account = store.getState().login.account ?? ''
  if (!isFavorite(call.uid)) return
  await inTurn(async () => write(account, { ...(await read(account)), [call.uid]: call })).catch(() => {})
}

/** The marks of the signed-in account, as lists and cards show them. */
let shown: { account?: string; ids: ReadonlySet<string> } = { ids: new Set() }
const listeners = new Set<() => void>()

function show(account: string, favorites: Favorites) {
  shown = { account, ids: new Set(Object.keys(favorites)) }
  listeners.forEach(listener => listener())
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const readIds = () => shown.ids

export const isFavorite = (uid: string) => shown.ids.has(uid)

const loadMarks = (account: string) => void inTurn(async () => show(account, await read(account))).catch(() => {})

/** The `uid`s of all marked calls; a new set with each change. */
export function useFavoriteIds(): ReadonlySet<string> {
  const account = useAppSelector(state => state.login.account)
  useEffect(() => {
    if (account && account !== shown.account) loadMarks(account)
  }, [account])
  return useSyncExternalStore(subscribe, readIds, readIds)
}
