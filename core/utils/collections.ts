import { randomBytes } from '@/platform/randomBytes'

// Records

export const hasProp = (record: object, key: string): boolean => Object.hasOwn(record, key)

/** The keys of a record, none of which is a surprise. */
export const keysOf = <Key extends string>(record: Readonly<Record<Key, unknown>>) => Object.keys(record) as Key[]

export const isObjectEmpty = (record: object | null | undefined): boolean => Object.keys(record ?? {}).length === 0

export const isFill = (value: string | readonly unknown[] | null | undefined): boolean => !!value?.length

export const isFillWithDefault = (value: string | null | undefined, defaultValue: string): boolean =>
  isFill(value) && value !== defaultValue

// Lists to choose from

export interface ShortEntry {
  key: string
  value: string
}

/** The fields of a record as a list, ordered by their values. */
export const listObjectToArray = (record: Record<string, string>): ShortEntry[] =>
  Object.entries(record)
    .map(([key, value]) => ({ key, value }))
    .sort((a, b) => (a.value > b.value ? 1 : a.value < b.value ? -1 : 0))

/** Where the key stands in the list; false when it is missing. */
export function getSelectedArrayIndex(entries: readonly { key: string }[], key: string): number | false {
  const index = key ? entries.findIndex(entry => entry.key === key) : -1
  return index !== -1 && index
}

/** Whether a text holds another one, in any case. */
export const contains = (text: unknown, part: string): boolean =>
  !!text && String(text).toLowerCase().includes(part.toLowerCase())

/** The items whose field holds the searched text, in any case; all of them without one. */
export const filterList = <Item>(list: Item[], field: keyof Item, query?: string | null): Item[] =>
  query ? list.filter(item => contains(item[field], query)) : list

/** The same for employees, of whom the chosen one always stays in sight. */
export function filteredList<Item extends { l: string; n: string }>(list: {
  data: Item[]
  selectedItem?: string | null
  searchValue: string
  searchEnabled: boolean
}): Item[] {
  const { data, selectedItem, searchValue, searchEnabled } = list
  return searchEnabled && searchValue
    ? data.filter(item => item.l === selectedItem || contains(item.n, searchValue))
    : data
}

/** Ticks an entry, or takes its tick away. */
export const toggleEntry = (chosen: readonly string[], entry: string) =>
  chosen.includes(entry) ? chosen.filter(other => other !== entry) : [...chosen, entry]

// Random texts

const SYMBOLS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789'
const PASSWORD_LENGTH = 10

export function generatePassword(): string {
  let password = ''
  while (password.length < PASSWORD_LENGTH) {
    const [byte = 0] = randomBytes(1)
    // 62 symbols fit four times into a byte; the few values above would favour the first letters.
    if (byte < 4 * SYMBOLS.length) password += SYMBOLS.charAt(byte % SYMBOLS.length)
  }
  return password
}
