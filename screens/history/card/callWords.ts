import type { IconName } from '@/assets/icon_sets/names'
import type { TextKey } from '@/texts/keys'
import type { CallInfo } from '../types'

/** Services that tell where a client has found the company's number. */
export const callTrackers: Partial<Record<string, TextKey>> = {
  1: 'CALL_TRACK_ONE',
  3: 'CALL_TRACK_THREE',
  4: 'CALL_TRACK_FOUR',
  5: 'CALL_TRACK_FIVE',
}

/** Between colleagues "noanswer" is a call that somebody has missed. */
export const isOutgoing = ({ callType, isInternal }: Pick<CallInfo, 'callType' | 'isInternal'>) =>
  !isInternal && (callType === 'out' || callType === 'noanswer')

/** What the one on the company's side has done with the call. */
export function getEmployeeCaption({ isInternal, callType, o }: CallInfo): TextKey {
  if (isInternal) return callType === 'noanswer' ? 'HISTORY_CARD_ACCEPT_CALL_MISSED' : 'HISTORY_CARD_ACCEPT_CALL'
  if (o === 'fax') return 'FAX'
  if (callType === 'missed') {
    return o === 'acc' || o === 'group' ? 'HISTORY_CARD_ACCEPT_CALL_ACC_MISSED' : 'HISTORY_CARD_MISSED_CALL'
  }
  return isOutgoing({ callType }) ? 'HISTORY_CARD_ACCEPT_CALL_OUT' : 'HISTORY_CARD_ACCEPT_CALL'
}

const sideIcons: Partial<Record<string, IconName>> = { offtime: 'voicemail', group: 'department', fax: 'fax' }

export const getEmployeeIcon = ({ isInternal, o }: CallInfo): IconName =>
  (!isInternal && o && sideIcons[o]) || 'manager'
