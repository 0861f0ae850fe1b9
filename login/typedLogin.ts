import { readLogin } from '@/core/exchange/address'
import { check, re } from '@/core/utils/patterns'
import { countDigits, isOverfull, keepDigits, maskCustomPhone, maskDvid, startSevenNumber } from '@/core/utils/phones'
import { isOnThisDevice } from '@/platform/thisDevice'
import type { TextKey } from '@/texts/keys'

/** Nothing but a phone number so far. It may still become a login that begins with digits: 702@company.example. */
const isPhone = (text: string) => /^[789+][\d\s()+-]*$/.test(text)

/** What the field shows: a phone number through its mask, anything else as it was typed. */
export const showLogin = (typed: string): string =>
  isPhone(typed) ? maskCustomPhone(startSevenNumber(maskDvid(typed))) : typed

/**
 * What the user has typed, now that the field shows `text`. What the mask adds belongs to the field:
 * it must be gone when the phone number turns out to be the beginning of a login.
 */
export function readTyped(typed: string, text: string): string {
  const shown = showLogin(typed)
  if (isOverfull(shown, text)) return typed
  if (shown === typed) return cutPhone(text)
  if (text.startsWith(shown)) return cutPhone(typed + text.slice(shown.length))
  if (shown.startsWith(text)) return keepDigits(typed, countDigits(typed) - countDigits(shown) + countDigits(text))
  return cutPhone(text)
}

function cutPhone(text: string) {
  const most = text.startsWith('9') ? 10 : 11
  const digits = countDigits(text)
  return isPhone(text) && (digits === 0 || digits > most) ? keepDigits(text, most) : text
}

/** The login that has been typed: of a phone number only its digits. */
export function toLogin(typed: string): string {
  const text = typed.trim()
  return isPhone(text) || check(text, re.isPhoneFormat) ? maskDvid(showLogin(text)) : text
}

/** Whether it names a user and an exchange. One on this very device may have a short name and a port. */
export function isLogin(text: string): boolean {
  const host = readLogin(text)?.host
  return check(text, re.email) || (!!host && isOnThisDevice(host))
}

export function findLoginError(login: string): TextKey | undefined {
  if (!login) return 'LOGIN_REQUIRED'
  if (login.includes('"')) return 'WRONG_PASS_LOGIN'
  if (isPhone(login)) return login.length === 10 || login.length === 11 ? undefined : 'PHONE_FORMAT_ERROR'
  return isLogin(login) ? undefined : 'LOGIN_FORMAT_ERROR'
}
