import type { CompanyTelnum } from '@/core/requests/history'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import { isNamed, searchNumbers, type NumberList } from './numberLists'

/** A row of the screen that chooses numbers. */
export type NumberFilterRow = { title: TextKey } | { list: NumberList } | { number: CompanyTelnum } | 'all'

interface Choices {
  lists: readonly NumberList[]
  numbers: readonly CompanyTelnum[]
  sims: readonly CompanyTelnum[]
}

/** The rows that a search leaves. */
export function findRows({ lists, numbers, sims }: Choices, search: string): NumberFilterRow[] {
  return [
    ...(isNamed(currentTexts.HISTORY_ALL_NUMBERS, search) ? (['all'] as const) : []),
    ...section(
      'LISTS_VIA_NUMBER_LISTS',
      lists.filter(({ name }) => isNamed(name, search)).map(list => ({ list })),
    ),
    ...section(
      'PHONES_COMPANY',
      searchNumbers(numbers, search).map(number => ({ number })),
    ),
    ...section(
      'SIM_CARD_CORPORATIVE',
      searchNumbers(sims, search).map(number => ({ number })),
    ),
  ]
}

/** A title stands only over rows. */
const section = (title: TextKey, rows: NumberFilterRow[]) => (rows.length ? [{ title }, ...rows] : [])

export const isTitle = (row?: NumberFilterRow) => typeof row === 'object' && 'title' in row

export function keyOf(row: NumberFilterRow) {
  if (row === 'all') return row
  if ('title' in row) return row.title
  return 'list' in row ? `list ${row.list.id}` : row.number.name
}
