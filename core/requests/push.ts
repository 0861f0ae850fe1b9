import { getKnownDeviceId } from '@/core/config/clientInfo'
import { APPLICATION_ID } from '@/core/config/constants'
import { byTrue } from '@/core/exchange/done'
import { flag, list, record, text } from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'

export interface PushRegistration {
  token?: string
  enabled?: boolean
  active?: boolean
}

/** The departments and company numbers whose missed calls the user hears of. */
const missedCalls = record({}, { groups: list(text), telnums: list(text) })
type MissedCallPushSettings = Readonly<Partial<Record<'groups' | 'telnums', readonly string[]>>>

/** Registers this device for push messages. What is left out stays as the exchange has it. */
export const setPushSettings = ({ token, enabled, active }: PushRegistration) =>
  ({
    '': 'setpushtoken',
    appId: APPLICATION_ID,
    deviceId: getKnownDeviceId(),
    token,
    enabled,
    active,
    [reply]: record({}, { enabled: flag }),
  }) satisfies Command

export const getMissedCalls = () => ({ '': 'getpushsettings', [reply]: missedCalls }) satisfies Command

export function setMissedCalls({ groups, telnums }: MissedCallPushSettings): Command {
  return { '': 'setpushsettings', groups, telnums, [isDone]: byTrue }
}
