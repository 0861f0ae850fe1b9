import type { CompanyTelnum } from '@/core/requests/history'
import { contains } from '@/core/utils/collections'
import { maskPhone, startSevenNumber } from '@/core/utils/phones'
import type { TextKey } from '@/texts/keys'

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

/** The company's saved lists as the exchange tells them. */
export const readLists = (lists: Record<string, { name: string; items: string[] }>): NumberList[] =>
  Object.entries(lists).map(([id, { name, items }]) => ({ id, name, numbers: items }))

/** Whether a list holds these numbers and no others, in any order. */
export const hasNumbers = (list: NumberList, numbers: readonly string[]) =>
  list.numbers.length === numbers.length && new Set([...list.numbers, ...numbers]).size === numbers.length

// What is wrong with a list; nothing when it will do. `oldName`: that of the list before its change.

export function checkErrorListName(lists: readonly NumberList[], name: string, oldName?: string): TextKey | undefined {
  if (!name) return 'LISTS_VIA_NUMBER_EMPTY_NAME'
  const isTaken = name !== oldName && lists.some(list => list.name === name)
  return isTaken ? 'LISTS_VIA_NUMBER_EXIST_NAME' : undefined
}

export function checkErrorListNumbers(
  lists: readonly NumberList[],
  numbers: readonly string[],
  oldName?: string,
): TextKey | undefined {
  if (numbers.length < 2) return 'LISTS_VIA_NUMBER_COUNT_NUMBERS'
  const isTaken = lists.some(list => list.name !== oldName && hasNumbers(list, numbers))
  return isTaken ? 'LISTS_VIA_NUMBER_EXIST_NUMBERS' : undefined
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
