import type { CompanyTelnum } from '@/core/requests/history'
import { contains } from '@/core/utils/collections'
import { maskPhone, startSevenNumber } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'

/** A saved set of company numbers. A list without an id is about to be made. */
export interface NumberList {
  id?: string
  name: string
  numbers: string[]
}

/** What has become of a list: a new one has no `before`, a deleted one no `after`. */
export interface ListChange {
  before?: NumberList
  after?: NumberList
}

/** Steps that the opener of the filter may want to report. `name` is that of a list that exists already. */
export interface ListReports {
  onListsOpen?: () => void
  onListsLeave?: () => void
  onListEdit?: (name?: string) => void
  onListSave?: (name?: string) => void
  onListCancel?: (name?: string) => void
  /** The editor was left by the way back of the device. */
  onListLeave?: (name?: string) => void
  onListDelete?: () => void
}

// What is wrong with a list, in the user's language; "" when it will do. `oldName`: that of the list before its change.

export function checkErrorListName(lists: readonly NumberList[], name: string, oldName?: string): string {
  if (!name) return currentTexts.LISTS_VIA_NUMBER_EMPTY_NAME
  const isTaken = name !== oldName && lists.some(list => list.name === name)
  return isTaken ? currentTexts.LISTS_VIA_NUMBER_EXIST_NAME : ''
}

export function checkErrorListNumbers(
  lists: readonly NumberList[],
  numbers: readonly string[],
  oldName?: string,
): string {
  if (numbers.length < 2) return currentTexts.LISTS_VIA_NUMBER_COUNT_NUMBERS
  const chosen = new Set(numbers)
  const isTaken = lists.some(
    list =>
      list.name !== oldName && list.numbers.length === chosen.size && list.numbers.every(number => chosen.has(number)),
  )
  return isTaken ? currentTexts.LISTS_VIA_NUMBER_EXIST_NUMBERS : ''
}

/** Finds lists, departments and rows of the app's own by their names. */
export const isNamed = (name: string | undefined, search: string) => !search || contains(name, search)

/** The numbers whose digits or name hold the text. One that begins with 8 also finds those that begin with 7. */
export function searchNumbers(numbers: readonly CompanyTelnum[], search: string): readonly CompanyTelnum[] {
  if (!search) return numbers
  const digits = maskPhone(search)
  const start = digits.length > 1 ? startSevenNumber(digits) : digits
  return numbers.filter(
    ({ name, tnn }) => (digits && (name.includes(digits) || name.startsWith(start))) || contains(tnn, search),
  )
}

/** Ticks a number, or takes its tick away. */
export const toggleNumber = (chosen: readonly string[], number: string) =>
  chosen.includes(number) ? chosen.filter(other => other !== number) : [...chosen, number]
