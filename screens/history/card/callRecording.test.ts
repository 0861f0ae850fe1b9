import { getRecordDuration, hasRecord, whyNoRecord } from './callRecording'
import type { RecordedCall } from '@/ui/popups/swiperCardProps'

const call: RecordedCall = {
  id: 1,
  callType: 'in',
  date: 'today',
  dateFull: Date.now() - 3.5 * 86_400_000,
  audio: 'https://pbx.example/records/1.mp3',
  isCallRecordsEnabled: true,
}

test.each<[string, Partial<RecordedCall>, number]>([
  ['the length of the recording, where it is known', { recordDuration: 12.5, waiting: 5, duration: 60 }, 12.5],
  ['ringing and talking of an incoming call', { waiting: 5, duration: 60 }, 65],
  ['only talking of an outgoing call', { callType: 'out', waiting: 5, duration: 60 }, 60],
  ['nothing for a call without lengths', { callType: 'missed', recordDuration: null }, 0],
])('a recording lasts %s', (_case, part, seconds) => {
  expect(getRecordDuration({ ...call, ...part })).toBe(seconds)
})

test.each<[string, Partial<RecordedCall>, boolean]>([
  ['on the last day that it is kept', { recExp: 4 }, true],
  ['a day later', { recExp: 3 }, false],
  ['of a company without recordings', { isCallRecordsEnabled: false }, false],
])('a recording %s', (_case, part, isThere) => {
  expect(hasRecord({ ...call, ...part })).toBe(isThere)
})

test.each<[Partial<RecordedCall>, boolean, string]>([
  [{ callType: 'missed', o: 'am' }, false, 'HISTORY_CARD_NO_CONNECT'],
  [{ callType: 'missed', o: 'am' }, true, 'HISTORY_CARD_NO_MESSAGE'],
  [{ callType: 'missed', o: 'group' }, true, 'HISTORY_CARD_NO_ANSWER'],
  [{ callType: 'missed', o: 'offtime' }, true, 'HISTORY_CARD_RECORD_CANCEL'],
  [{ callType: 'inner', duration: 0 }, true, 'HISTORY_CARD_RECORD_CANCEL'],
  [{ callType: 'out', duration: 7 }, true, 'HISTORY_CARD_NO_RECORD'],
])('%j with recordings %s: %s', (part, isEnabled, reason) => {
  expect(whyNoRecord({ ...call, ...part }, isEnabled)).toBe(reason)
})
