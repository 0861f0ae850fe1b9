import { highlightSearch } from './highlightSearch'

/** The matches stand in square brackets. */
const marked = (text: string, search: string, isPhone?: boolean) =>
  highlightSearch(text, search, isPhone)
    .map(part => (part.found ? `[${part.text}]` : part.text))
    .join('')

test.each([
  ['+7 (495) 123-45-67', '51', '+7 (49[5) 1]23-45-67'],
  ['Anna Ivanova, ANNA', 'anna', '[Anna] Ivanova, [ANNA]'],
  ['aab-a', 'ab', 'a[ab]-a'],
  ['Sales (north)', '(n', 'Sales [(n]orth)'],
  ['a+b (c)', '+', 'a[+]b (c)'],
  ['Anna - Maria', 'a m', 'Ann[a - M]aria'],
  ['AnnaMaria', 'a m', 'AnnaMaria'],
  ['İİ Əli', 'əli', 'İİ [Əli]'],
  ['a - (b', '(b', 'a - [(b]'],
])('finds in %j the search %j', (text, search, expected) => {
  expect(marked(text, search)).toBe(expected)
})

test.each([
  ['+7 (495) 123-45-67', '8495', '[+7 (495]) 123-45-67'],
  ['+7 (495) 888-45-67', '88', '+7 (495) [88]8-45-67'],
  ['8 800 555-35-35', '8800', '[8 800] 555-35-35'],
  ['Hotline 8', '8', 'Hotline [8]'],
])('finds in the number %j the search %j', (text, search, expected) => {
  expect(marked(text, search, true)).toBe(expected)
})

test.each(['-x', 'a-x', 'aa'])('cuts a long row of separators in linear time: %j', search => {
  const run = '-'.repeat(300_000)
  const before = process.cpuUsage()
  highlightSearch(`a${run}a${run}`, search)
  // Milliseconds; quadratic work would take minutes.
  expect(process.cpuUsage(before).user).toBeLessThan(5_000_000)
})
