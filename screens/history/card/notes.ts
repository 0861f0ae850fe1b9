import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TYPE_ALL } from '@/core/filters/historyFilters'
import { historyListRequest, type CallRecord } from '@/core/requests/history'
import { SceneRouter } from '@/core/router'
import type { Answer } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { setHistoryLocalNotes } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { toDomainTime } from '@/core/utils/dates'
import { readCalls } from '../callRows'
import type { CallInfo } from '../types'
import { refreshFavorite } from './favorites'

const readLocalNotes = () => store.getState().sessionHistory.historyLocalNotes

/** The note as it was last written or loaded; "" when it has been deleted. */
export const findNote = ({ uid, note }: Pick<CallInfo, 'uid' | 'note'>) => readLocalNotes()[uid] ?? note ?? ''

/** The note as the exchange has it now; nothing when it doesn't show the call. */
export async function readNote(ask: Ask, { uid, s }: CallRecord): Promise<Answer<string | undefined>> {
  const start = toDomainTime(s)
  const answer = await ask(historyListRequest({ start, end: start.add(1, 'second'), CallType: HISTORY_TYPE_ALL }))
  if (!answer.ok && answer.reason !== 'refused') return answer
  const call = answer.ok ? readCalls(answer.data ?? {}).find(other => other.uid === uid) : undefined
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
