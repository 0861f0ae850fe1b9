import dayjs from 'dayjs'
import { capitaliseFirstLetter } from './dates'
import { formatNumber, keepAbsent, replaceSpacesWithOne } from './patterns'

const LONGEST_NAME = 100
const LONGEST_LOGIN = 50

export const capitalize = keepAbsent(capitaliseFirstLetter)

/** Makes every blank one that no line breaks at. */
export const strReplace = keepAbsent(text => text.replaceAll(' ', '\u00a0'))

export const removeTags = keepAbsent(text => text.replace(/<\/?[^>]+(>|$)/g, ''))

/** Mends the full stops that meet where texts are joined. */
export const replaceDots = keepAbsent(text => text.replace('..', '.').replace('. .', '.'))

export const formatAccountName = (name: string): string => replaceSpacesWithOne(name).slice(0, LONGEST_NAME)

/** Fills the places "{name}" or "{0}" of a text. */
export function formatString(template: string, values: Readonly<Record<string, unknown>> | readonly unknown[]): string {
  const byName = new Map<string, unknown>(Object.entries(values))
  return template.replace(/\{(\w+)\}/g, (_place, name: string) => String(byName.get(name) ?? ''))
}

// Numbers

/** Groups the digits of an amount: "1 234 567.5". */
export const priceFormat = keepAbsent(formatNumber)

export const roundVal = (value: number): number => Math.round(value)

/** A count with its share: "999 (99%)". Only all of it is 100 %, and only nothing is 0 %. */
export function percentFormat(total: number | string, part: number | string): string {
  const whole = Number(total)
  const share = Number(part)
  if (!whole) return '0'

  const percent = Math.round((share / whole) * 100)
  if (percent === 0 && share > 0) return `${part} (1%)`
  return `${part} (${percent === 100 && share !== whole ? 99 : percent}%)`
}

/** Their words stay in the singular behind a number. */
const WITHOUT_PLURAL = ['az', 'hy-am', 'ka', 'kk']

/** Picks the form of a word that goes with a count, from "one, few, many". Only Russian counts 21 like 1. */
export function russianDeclension(forms: string, count: number | string): string {
  const [one = '', few = '', many = ''] = forms.split(', ')
  if (WITHOUT_PLURAL.includes(dayjs.locale())) return one
  if (dayjs.locale() !== 'ru') return Number(count) === 1 ? one : many

  const lastTwo = Math.trunc(Number(count)) % 100
  const last = lastTwo % 10
  if ((lastTwo >= 5 && lastTwo <= 19) || last === 0 || last >= 5) return many
  return last === 1 ? one : few
}

// Logins

const CYRILLIC = 'абвгдеёжзийклмнопрстуфхцчшщъыьэюя'
const LATIN = 'a b v g d e jo zh z i j k l m n o p r s t u f h c ch sh shch  i  je ju ja'.split(' ')

export const translit = (text: string): string =>
  text.replace(/[а-яё]/g, letter => LATIN[CYRILLIC.indexOf(letter)] ?? letter)

/** Proposes a login for a person: "Анна-Мария Ким" gives "anna-marija_kim". */
export const transformToLogin = (name: string): string =>
  translit(
    name
      .trim()
      .replace(/[\s.]+/g, '_')
      .replace(/-+/g, '-')
      .toLowerCase(),
  )
    .replace(/[^\w.-]/g, '')
    .slice(0, LONGEST_LOGIN)
