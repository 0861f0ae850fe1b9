import type { CallRecord } from '@/core/requests/history'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { getTimeWithDay, toDomainTime } from '@/core/utils/dates'
import { currentTexts } from '@/texts/table'
import type { Icon } from '@/ui/icons/icons'
import { employeeField, outsideNumber } from './answeringSides'
import type { CallInfo } from './types'
import type { Names } from './useNames'

type CallIcons = Partial<Record<string, Icon>>

const callsIcons: CallIcons = {
  in: { name: 'call_type_incoming', color: 'INCOMING' },
  out: { name: 'call_type_outgoing', color: 'OUTGOING' },
  missed: { name: 'call_type_missed', color: 'MISSED' },
  noanswer: { name: 'call_type_outgoing', color: 'OUTGOING' },
}

const callsIconsInternal: CallIcons = {
  inner: { name: 'small_call_success', color: 'INCOMING' },
  noanswer: { name: 'small_call_missed', color: 'MISSED' },
}

export const getCallIcon = ({ t }: CallRecord, page: HistoryPageType) =>
  t && (page === HISTORY_TYPE_INTERNAL ? callsIconsInternal : callsIcons)[t]

const isAnonymous = ({ tn, ftn }: CallRecord) => ftn === 'anonymous' || !tn

/** The client's number as people read it. */
const getPhoneForPrint = (call: CallRecord) =>
  isAnonymous(call) ? currentTexts.ANONYMOUS : (call.ftn ?? call.tn ?? '')

export interface Surroundings {
  page: HistoryPageType
  names: Names
  /** The domain's offset from UTC. */
  tzo?: number
  isCallRecordsEnabled: boolean
  isFullMonthName?: boolean
}

/** Who called and who was called, as the list and the card name them. */
export function getParties(call: CallRecord, page: HistoryPageType, { findEmployee, findContact }: Names) {
  if (page === HISTORY_TYPE_INTERNAL) {
    return {
      client: call.n || findEmployee(call.l) || call.l || currentTexts.ANONYMOUS,
      user: findEmployee(call.tn) ?? (call.tn || currentTexts.ANONYMOUS),
    }
  }
  return {
    client: getPhoneForPrint(call),
    contactName: findContact(call.tn) ?? findContact(call.ftn),
    user: employeeField(call).trim(),
    dest: outsideNumber(call),
  }
}

/** Everything about a call that its card shows. There may be thousands of them at once, so the date waits to be read. */
export function getCallInfo(call: CallRecord, around: Surroundings): CallInfo {
  const { page, names, tzo, isCallRecordsEnabled, isFullMonthName } = around
  const isInternal = page === HISTORY_TYPE_INTERNAL
  const { client, contactName, user, dest } = getParties(call, page, names)
  return {
    page,
    isInternal,
    isCallRecordsEnabled,
    id: call.id,
    uid: call.uid,
    rawData: call,
    callType: call.t,
    callTypeIcon: getCallIcon(call, page),
    o: call.o,
    get date() {
      return getTimeWithDay(toDomainTime(call.s, tzo), isFullMonthName)
    },
    dateFull: call.s,
    client: { tnPrint: client, tnFilter: call.tn ?? '' },
    isAnonymous: isInternal ? !call.l : isAnonymous(call),
    contactName,
    user: { name: user, dest },
    via: call.fvia,
    viaName: call.viaName,
    duration: call.d,
    waiting: call.w,
    recordDuration: call.recordDuration ? call.recordDuration / 1000 : null,
    audio: call.url,
    emotion: !!call.emotion,
    grade: call.grade,
    calltrack: call.calltrack,
    note: call.nt,
  }
}
