import { telnumMinLength } from '@/core/config/constants'
import { currentTexts } from '@/texts/table'
import { checkEmailOrEmpty, formatPhone, re, removeSpaces } from './patterns'

const LONGEST_NUMBER = 20
const RUSSIAN_NUMBER = 11
const PHONE_MASK = '+7 (999) 999-99-99'

/** How a number of the black list is shown, by its count of digits; "*" stands for any ending. */
const RANGE_MASKS = [
  '+7 *',
  '+7 (9*',
  '+7 (99*',
  '+7 (999) *',
  '+7 (999) 9*',
  '+7 (999) 99*',
  '+7 (999) 999-*',
  '+7 (999) 999-9*',
  '+7 (999) 999-99-*',
  '+7 (999) 999-99-9*',
]

/**
 * Lays a text into a mask: "9" takes the next digit, "*" any character, the rest is written as it stands.
 * The result ends where the text or the mask does.
 */
function applyMask(text: string, mask: string): string {
  let result = ''
  let rest = text
  for (const place of mask) {
    if (place === '9') rest = rest.replace(/^\D+/, '')
    if (!rest) break

    const taken = place === '9' || place === '*' || rest.startsWith(place)
    result += taken ? rest.charAt(0) : place
    if (taken) rest = rest.slice(1)
  }
  return result
}

/**
 * Where the cursor belongs once a mask has changed the text that was typed: behind the same digit. The mask may have
 * put another one in front of it, or refused it.
 */
export function findCursor(typed: string, cursor: number, shown: string): number {
  if (cursor === typed.length) return shown.length
  const added = countDigits(shown) - countDigits(typed)
  return keepDigits(shown, countDigits(typed.slice(0, cursor)) + added).length
}

/** Whether a digit was typed into a full number. The last one would have to go, and the number be somebody else's. */
export function isOverfull(shown: string, typed: string): boolean {
  const number = maskPhone(shown)
  if (!isFull(number) || countDigits(typed) <= number.length) return false
  const changed = [...typed].findIndex((sign, place) => sign !== shown[place])
  return typed.slice(0, changed) + typed.slice(changed + 1) === shown
}

export const countDigits = (text: string) => text.replace(/\D/g, '').length

/** The text up to a digit, which is the last one in it. */
export const keepDigits = (text: string, count: number) =>
  new RegExp(`^(?:\\D*\\d){0,${Math.max(0, count)}}`).exec(text)?.[0] ?? ''

const digits = (text: string, longest: number) => text.replace(/\D/g, '').slice(0, longest)

export const maskPhone = (text = ''): string => digits(text, LONGEST_NUMBER)

export const maskDvid = (text = ''): string => digits(text, RUSSIAN_NUMBER)

/** A number as it is typed: its digits, and no more than a number that starts with 7 can have. */
export const maskCommonPhone = (text = ''): string => checkPhoneLength(maskPhone(text))

const isFull = (number: string) => maskCommonPhone(`${number}0`) === number

/** Nothing but digits and the signs that people write between them. */
export const isNumber = (text: string): boolean => /^[\d\s()+-]+$/.test(text)

/**
 * A number that somebody has typed, as the exchange wants it. In Russia and Kazakhstan people begin with 8 in place
 * of +7; no other country has numbers of eleven digits that begin with 87 or 89. A range ends in "*".
 */
export const readTypedNumber = (text: string): string =>
  checkPhoneLength(phoneWithRangeMask(text).replace(/^8(?=[79](\d{9}|\d*\*)$)/, '7'))

/** What is being typed: as it stands until the number is whole. It may still become an address like an e-mail's. */
export function typeNumber(text: string): string {
  const number = maskCommonPhone(text)
  return isNumber(text) && isFull(number) ? number : text
}

/** "+7 (912) 345-67-89", as far as there are digits. */
export const maskCustomPhone = (text = ''): string => applyMask(text, PHONE_MASK)

/** A whole number as people read it. The mask is for Russian ones: it would change the digits of any other. */
export const readablePhone = (number = ''): string => (/^7\d{10}$/.test(number) ? maskCustomPhone(number) : number)

export const setDvidValue = (text = ''): string => maskCustomPhone(text) || '+7'

/** The digits of a number, and the "*" that makes it the start of a range. */
export const phoneWithRangeMask = (text = '', withPlus = false): string =>
  text && `${withPlus ? '+' : ''}${maskPhone(text)}${text.endsWith('*') ? '*' : ''}`

export function maskBlackList(text = ''): string {
  const number = maskPhone(text)
  if (!number.startsWith('7')) return phoneWithRangeMask(text, true)
  return applyMask(text, RANGE_MASKS[number.length - 1] ?? PHONE_MASK)
}

export const startSevenNumber = (number: string): string => number.replace(/^8/, '7')

export const checkPhoneLength = (number: string): string =>
  number.startsWith('7') ? number.slice(0, RUSSIAN_NUMBER) : number

export const formattedPhoneWrongLength = (number: string): boolean =>
  number.startsWith('7') && number.length !== RUSSIAN_NUMBER

/** A search text as the exchange stores numbers, when it looks like one; else as it was typed. */
export function formatSearchToPhone(search: string | null = ''): string | null {
  const text = removeSpaces(search)
  if (!text || !/^[\d-]/.test(text)) return search

  const number = formatPhone(text)
  if (!number) return text
  return number.length === RUSSIAN_NUMBER && text.startsWith('8') ? startSevenNumber(number) : number
}

/** What is wrong with an entered number, in the user's language; null when it will do. */
export function validatePhone(number: string): string | null {
  if (formattedPhoneWrongLength(number)) return currentTexts.ERROR_NUMBER_ELEVEN
  return number.length >= telnumMinLength && re.onlyNumbers.test(number) ? null : currentTexts.ERROR_NUMBER
}

/** The name says the opposite: true when an employee's contact number or address will do. */
export function phoneIsError({ phone, state }: { phone?: string; state?: unknown }, alreadyUsed: boolean): boolean {
  if (alreadyUsed) return false
  if (!phone) return !state
  if (!isNumber(phone)) return checkEmailOrEmpty(phone)
  return !formattedPhoneWrongLength(phone) && phone.length >= telnumMinLength
}
