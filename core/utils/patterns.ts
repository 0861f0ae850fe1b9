import { settings } from '@/core/config/settings'

const EMAIL_NAME = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+"
const EMAIL_LABEL = '[а-яa-z0-9](?:[а-яa-z0-9-]*[а-яa-z0-9])?'
const EMAIL_END = '[а-яa-z0-9](?:[а-яa-z]*[а-яa-z])?'

/** What the forms accept, and a few marks to look for in texts. */
export const re = {
  name: /^[a-zA-Z0-9а-яА-ЯёЁ_.() -]+$/,
  login: /^[a-zA-Z0-9_. -]+$/,
  email: new RegExp(`^${EMAIL_NAME}(?:\\.${EMAIL_NAME})*@(?:${EMAIL_LABEL}\\.)+${EMAIL_END}$`, 'i'),
  /** 10 to 14 digits, each with at most one separator before and one behind it. */
  isPhoneFormat: /^\s*\+?([- _():=+]?\d[- _():=+]?){10,14}\s*$/,
  /** Written without nested repetition: a scanned text may be long, and must not hold up the app. */
  url: /^(?:https?:\/\/)?[\w.-][\w-]*\.[\w.-][\w.~:/?#[\]@!$&'()*+,;=|-]+$/,
  eng: /^[A-Za-z0-9]*$/,
  onlyLetters: /^[a-zA-Zа-яА-ЯёЁ]+$/,
  isRussianWords: /[а-яА-ЯёЁ]/,
  numbers: /[0-9]/,
  onlyNumbers: /^[0-9]+$/,
  manySpacesInOne: /\s+/g,
  delimiter: /\{br\}/g,
  quotes: /"/g,
}

type MaybeText = string | null | undefined
type SameAbsence<Text> = Text extends string ? string : Text

/** Turns a change of texts into one that leaves an absent text absent. */
export function keepAbsent(change: (text: string) => string) {
  return <Text extends MaybeText>(text: Text) => (text ? change(text) : text) as SameAbsence<Text>
}

/** Whether a text fits a pattern; an empty one never does. `search` also serves patterns with the flag "g". */
export const check = (value: MaybeText, pattern: RegExp): boolean => !!value && value.search(pattern) !== -1

export const checkEmailOrEmpty = (text: MaybeText): boolean => !text || check(text, re.email)

export const checkEnglish = (text: string): boolean => re.eng.test(text)

export const haveNonDidtalSymbol = (text: MaybeText): boolean => /\D/.test(text ?? '')

export const replaceSpacesWithOne = (text: MaybeText): string => (text ?? '').replace(re.manySpacesInOne, ' ').trim()

export const formatPhone = keepAbsent(text => text.replace(/[-()\s—]/g, ''))

export const removeSpaces = keepAbsent(text => text.replace(/[\s+—]/g, ''))

/** A number without its country's prefix: the key under which the names of the phone book are found. */
export const cutPhone = (text: string): string => formatPhone(text).replace(/^(\+7|7|8)/, '')

export const formatNoWrap = keepAbsent(text => text.replace(/\s/g, '\u00a0'))

/** Groups digits by three: "1 234 567". */
export const formatNumber = (number: number | string): string =>
  String(number).replace(/(\d)(?=(\d{3})+(?!\d))/g, '$1 ')

/** Whether a scanned text is the sign-in code of an exchange's web page. */
export const isQRLink = (text: string): boolean =>
  check(text, re.url) && /qrparam=.+\|[A-Za-z0-9]+\|brimlark$/.test(text)

/** Whether a scanned text leads to the app's page in a store, as the printed codes do. */
export function isAppMarketLink(text: string): boolean {
  const start = `https://${settings.storeLinkHost}/serve/`
  return settings.storeLinkHost !== '' && text.startsWith(start) && /^\d+\/?$/.test(text.slice(start.length))
}
