import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { Answer, Ask } from '@/core/exchange/types'
import { HISTORY_TYPE_ALL } from '@/core/filters/historyFilters'
import { historyListRequest, type CallRecord } from '@/core/requests/history'
import { SceneRouter } from '@/core/router'
import { setHistoryLocalNotes } from '@/core/store/boundActions'
import { store, useAppSelector } from '@/core/store/store'
import { toDomainTime } from '@/core/utils/dates'
import { readCalls } from '../callRows'
import { findOwner } from '../formatFilter'
import type { CallInfo } from '../types'
import { hasRecord } from './callRecording'
import { refreshFavorite } from './favorites'

const readLocalNotes = () => store.getState().sessionHistory.historyLocalNotes

type Noted = Pick<CallInfo, 'uid' | 'note'>

const choose = (local: Readonly<Record<string, string>>, { uid, note }: Noted) => local[uid] ?? note ?? ''

/** The note as it was last written or loaded; "" when it has been deleted. */
export const findNote = (call: Noted) => choose(readLocalNotes(), call)

/** The same for who shows it. */
export const useNote = (call: Noted) => useAppSelector(state => choose(state.sessionHistory.historyLocalNotes, call))

type Notable = Parameters<typeof hasRecord>[0] & Pick<CallInfo, 'isInternal'>

/** Whether this user may read and write the note of a call. */
export function canHaveNote({ isInternal, ...call }: Notable) {
  const { role } = store.getState().login
  return featureConfig.note && !isInternal && (role === 'a' || role === 'u') && hasRecord(call)
}

/** The note as the exchange has it now; nothing when it doesn't show the call. */
export async function readNote(ask: Ask, { uid, page, rawData }: CallInfo): Promise<Answer<string | undefined>> {
  const start = toDomainTime(rawData.s)
  const owner = findOwner(page, store.getState().login.role)
  const answer = await ask(
    historyListRequest({ owner, start, end: start.add(1, 'second'), CallType: HISTORY_TYPE_ALL }),
  )
  if (!answer.ok) return answer
  const call = readCalls(answer.data).find(other => other.uid === uid)
  return { ok: true, data: call && (call.nt ?? '') }
}

/** Opens the note of a call to be written, changed or deleted. */
export function openNote(call: CallInfo) {
  const hasNote = !!findNote(call)
  SceneRouter.open('historyNote', { call })
  analyticsEvent(hasNote ? 'note_edit' : 'note_add')
  amplitudeEvent(hasNote ? ampEvents.HISTORY_CARD_MENU_NOTE_EDIT : ampEvents.HISTORY_CARD_MENU_NOTE_ADD)
}

/** Keeps what the exchange has stored: the lists still have the note as it was. */
export function keepNote(call: CallRecord, text: string) {
  setHistoryLocalNotes({ ...readLocalNotes(), [call.uid]: text })
  void refreshFavorite({ ...call, nt: text })
}

/** Calls that have just been loaded bring the notes that others have changed since. */
export function learnNotes(calls: readonly CallRecord[]) {
  const known = readLocalNotes()
  const learned = calls.flatMap(({ uid, nt = '' }) => (uid in known && known[uid] !== nt ? [[uid, nt]] : []))
  if (learned.length > 0) setHistoryLocalNotes({ ...known, ...Object.fromEntries(learned) })
}
