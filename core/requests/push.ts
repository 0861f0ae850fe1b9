import { APPLICATION_ID } from '@/core/config/constants'
import { getKnownDeviceId } from '@/core/session/clientInfo'
import { lists, type Command } from '@/core/session/types'

export interface PushRegistration {
  token?: string
  enabled?: boolean
  active?: boolean
}

/** The departments and company numbers whose missed calls the user hears of. */
export interface MissedCallPushSettings {
  groups?: string[]
  telnums?: string[]
}

/** Registers this device for push messages. What is left out stays as the exchange has it. */
export function setPushSettings({ token, enabled, active }: PushRegistration): Command<{
  enabled?: boolean
  error?: unknown
}> {
  return { '': 'setpushtoken', appId: APPLICATION_ID, deviceId: getKnownDeviceId(), token, enabled, active }
}

export function getMissedCalls(): Command<MissedCallPushSettings> {
  return { '': 'getpushsettings', [lists]: ['groups', 'telnums'] }
}

export function setMissedCalls({ groups, telnums }: MissedCallPushSettings): Command<{ error?: unknown }> {
  return { '': 'setpushsettings', groups, telnums }
}
