/*
 * Checks shares, plural forms, grouped digits and proposed logins at their edges. The language has
 * to be changed before a form is picked, since russianDeclension reads the global locale of dayjs.
 */
import { changeTexts } from '@/texts/table'
import { percentFormat, priceFormat, russianDeclension, transformToLogin } from './format'

// 999 of 1000 would round to 100 and 1 of 1000 to 0; both are held one off.
test.each([
  [0, 0, '0'],
  [1_000, 1, '1 (1%)'],
  [1_000, 999, '999 (99%)'],
  [3, 3, '3 (100%)'],
  [3, 0, '0 (0%)'],
])('of %d calls %d are "%s"', (total, part, text) => expect(percentFormat(total, part)).toBe(text))

test.each([
  ['ru-RU', 'one', [1, 21, 101, '1']],
  ['ru-RU', 'few', [2, 23, 104]],
  ['ru-RU', 'many', [0, 5, 11, 12, 19, 111, 112]],
  ['en-US', 'one', [1]],
  ['en-US', 'many', [0, 2, 21, 101]],
  ['kk-KZ', 'one', [1, 2, 5, 21]],
])('%s picks the form "%s"', async (language, form, counts) => {
  await changeTexts(language, 'pomira')
  expect(counts.map(count => russianDeclension('one, few, many', count))).toEqual(counts.map(() => form))
})

test('groups digits before the point only', () => expect(priceFormat('1234567.55')).toBe('1 234 567.55'))

test('proposes a login', () => {
  expect(transformToLogin('  Анна-Мария   Щукина ')).toBe('anna-marija_shchukina')
  expect(transformToLogin('Иванов. Ильдар')).toBe('ivanov_ildar')
})
