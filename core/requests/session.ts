import { byAnyAnswer, byEmptyRecord } from '@/core/exchange/done'
import { isDone, type Command } from '@/core/exchange/types'
import { appVersion } from '@/platform/device'
import { look } from '@/platform/look'

/** The partner is sent as null by builds that serve them all. */
type PartnerKey = string | null

const client = { os: look, appVersion }

export function loginRequest(username: string, password: string, partner: PartnerKey): Command {
  return { '': 'login', username, password, partner, ...client }
}

/** Signs in with the one-time token of a QR code. */
export function loginQRRequest(username: string, qrtoken: string, partner: PartnerKey): Command {
  return { '': 'login', username, qrtoken, partner, ...client }
}

/** Signs in again with the token of an earlier sign-in. */
export function loginPBXRequest(
  username: string,
  authtoken: string | null,
  dvid: string | null,
  partner: PartnerKey,
): Command {
  return { '': 'login', username, authtoken, dvid, partner, ...client }
}

export function logoutRequest(): Command {
  return { '': 'bye', [isDone]: byEmptyRecord }
}

export function resetPassword(acc: string, partner: PartnerKey): Command {
  return { '': 'resetpassword', acc, partner, [isDone]: byAnyAnswer }
}
