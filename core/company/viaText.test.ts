import type { ViaSelection } from '@/core/filters/historyFilters'
import { currentTexts } from '@/texts/table'
import { viaText } from './viaText'

test.each<[string, ViaSelection, string]>([
  ['a saved list', { name: 'Sales', numbers: ['1', '2'], allLength: 12 }, 'Sales'],
  ['nothing', { name: null, numbers: [] }, currentTexts.HISTORY_ALL_NUMBERS],
  ['some numbers', { name: null, numbers: ['1', '2', '3'], allLength: 12 }, `3 ${currentTexts.FILTERS_NUMBERS} 12`],
  ['a number with a name', { name: null, numbers: ['1'] }, 'Office'],
  ['a number without one', { name: null, numbers: ['79260000001'] }, '+7 (926) 000-00-01'],
])('names the choice of %s', (_case, via, text) => {
  expect(viaText(via, undefined, { 1: 'Office' })).toBe(text)
})
