import { getDaysPassed } from '@/core/utils/dates'
import type { TextKey } from '@/texts/keys'
import type { RecordedCall } from '@/ui/popups/swiperCardProps'

const callTitles: Record<'internal' | 'company', Partial<Record<string, TextKey>>> = {
  internal: { noanswer: 'HISTORY_INTERNAL_MISSED_CALL', inner: 'HISTORY_INTERNAL_SUCCESS_CALL' },
  company: {
    in: 'HISTORY_CALL_IN',
    noanswer: 'HISTORY_CALL_OUT',
    out: 'HISTORY_CALL_OUT',
    missed: 'HISTORY_CALL_MISSED',
  },
}

/** What kind of call it was. */
export const getCallTitle = ({ isInternal, callType }: Pick<RecordedCall, 'isInternal' | 'callType'>) =>
  callType && callTitles[isInternal ? 'internal' : 'company'][callType]

/** Seconds. An outgoing call is recorded from the answer on, the others from the first ring. */
export function getRecordDuration({ callType, recordDuration, waiting = 0, duration = 0 }: RecordedCall) {
  if (recordDuration) return recordDuration
  return callType === 'out' || callType === 'noanswer' ? duration : waiting + duration
}

type Recording = Pick<RecordedCall, 'audio' | 'isCallRecordsEnabled' | 'recExp' | 'dateFull'>

export function hasRecord({ audio, isCallRecordsEnabled, recExp, dateFull }: Recording) {
  return !!audio && !!isCallRecordsEnabled && (!recExp || getDaysPassed(dateFull) <= recExp)
}

/** Why there is nothing to play. */
export function whyNoRecord({ callType, o, duration }: RecordedCall, isCallRecordsEnabled?: boolean): TextKey {
  if (!isCallRecordsEnabled) return 'HISTORY_CARD_NO_CONNECT'
  if (callType !== 'missed') return duration === 0 ? 'HISTORY_CARD_RECORD_CANCEL' : 'HISTORY_CARD_NO_RECORD'
  if (o === 'am' || o === 'fax') return 'HISTORY_CARD_NO_MESSAGE'
  return o === 'acc' || o === 'ivr' || o === 'group' ? 'HISTORY_CARD_NO_ANSWER' : 'HISTORY_CARD_RECORD_CANCEL'
}
