import { checkErrorListName, checkErrorListNumbers, searchNumbers } from './numberLists'

const lists = [
  { id: '1', name: 'Sales', numbers: ['1', '2', '3'] },
  { id: '2', name: 'Ads', numbers: ['4', '5'] },
]

test.each([
  ['a new name', 'sales', undefined, undefined],
  ['no name', '', 'Sales', 'LISTS_VIA_NUMBER_EMPTY_NAME'],
  ['the name of another list', 'Sales', 'Ads', 'LISTS_VIA_NUMBER_EXIST_NAME'],
  ['its own name', 'Sales', 'Sales', undefined],
] as const)('tells whether a list may have %s', (_case, name, oldName, error) => {
  expect(checkErrorListName(lists, name, oldName)).toBe(error)
})

test.each([
  ['one number', ['1'], undefined, 'LISTS_VIA_NUMBER_COUNT_NUMBERS'],
  ['the numbers of another list in another order', ['3', '1', '2'], 'Ads', 'LISTS_VIA_NUMBER_EXIST_NUMBERS'],
  ['its own numbers', ['1', '2', '3'], 'Sales', undefined],
  ['some of the numbers of another list', ['1', '2'], undefined, undefined],
] as const)('tells whether a list may hold %s', (_case, numbers, oldName, error) => {
  expect(checkErrorListNumbers(lists, numbers, oldName)).toBe(error)
})

test.each([
  ['8 (926)', ['79260000001', '74998926000']],
  ['8', ['74998926000']],
  ['office', ['79260000001']],
  ['-', []],
])('a search for "%s" finds numbers by digits, 8 standing for 7 as well, and by name', (search, found) => {
  const numbers = [{ name: '79260000001', tnn: 'Main office' }, { name: '74998926000' }, { name: '74990000000' }]
  expect(searchNumbers(numbers, search).map(({ name }) => name)).toEqual(found)
})
