import { currentTexts } from '@/texts/table'
import {
  findCursor,
  formatSearchToPhone,
  isOverfull,
  maskBlackList,
  maskCommonPhone,
  maskCustomPhone,
  phoneIsError,
  readTypedNumber,
  validatePhone,
} from './phones'

const { ERROR_NUMBER, ERROR_NUMBER_ELEVEN } = currentTexts

test.each([
  ['79121234567', '+7 (912) 123-45-67'],
  ['7912', '+7 (912'],
  ['7-', '+7 ('],
  ['', ''],
])('shows %j as far as there are digits', (typed, shown) => expect(maskCustomPhone(typed)).toBe(shown))

test.each([
  ['7*', '+7 *'],
  ['7912*', '+7 (912) *'],
  ['7912123456', '+7 (912) 123-45-6'],
  ['79121234567890', '+7 (912) 123-45-67'],
  ['4930*', '+4930*'],
  ['', ''],
])('shows %j of the black list', (key, shown) => expect(maskBlackList(key)).toBe(shown))

test.each([
  ['+7 (9|1) 234-56-78', '79|12345678'],
  ['7912|9934567', '+7 (912|) 993-45-67'],
  ['+7 (912) |45-67-89', '7912|456789'],
  ['9|2', '+7 (9|2'],
  ['+7 (912) *|', '+7 (912) *|'],
  ['|7912', '|+7 (912'],
  ['+7 (912) 0|34-56-789', '+7 (912|) 345-67-89'],
])('the cursor of %j belongs there: %j', (typed, shown) => {
  const cursor = findCursor(typed.replace('|', ''), typed.indexOf('|'), shown.replace('|', ''))
  expect(cursor).toBe(shown.indexOf('|'))
})

test.each([
  ['+7 (912) 0345-67-89', true],
  ['+7 (912) 345-67-890', true],
  ['+375 (29) 345-67-89', false],
  ['+7 (912) 345-67-8', false],
])('a whole number changed to %j: %s', (typed, isRefused) =>
  expect(isOverfull('+7 (912) 345-67-89', typed)).toBe(isRefused),
)

test.each([
  ['8 900 000-00-02', '79000000002'],
  ['+8 (701) 000-00-02', '77010000002'],
  ['8900*', '7900*'],
  ['8 800 555-01-01', '88005550101'],
  ['870123456789', '870123456789'],
  ['8900000000', '8900000000'],
  ['79000000002123', '79000000002'],
])('%j means %j', (typed, number) => expect(readTypedNumber(typed)).toBe(number))

test('cuts what is typed to the digits that a number can have', () => {
  expect(maskCommonPhone('+7 912 123 45 67 89')).toBe('79121234567')
  expect(maskCommonPhone('12345678901234567890123')).toBe('12345678901234567890')
})

test.each([
  ['8 (912) 123-45-67', '79121234567'],
  ['8 912', '8912'],
  ['Anna 2', 'Anna 2'],
  ['2 Anna', '2Anna'],
])('searches %j as %j', (typed, sent) => expect(formatSearchToPhone(typed)).toBe(sent))

test.each([
  ['49301234', null],
  ['4930123', ERROR_NUMBER],
  ['4930123456a', ERROR_NUMBER],
  ['7912123', ERROR_NUMBER_ELEVEN],
  ['', ERROR_NUMBER],
])('says what is wrong with %j', (number, problem) => expect(validatePhone(number)).toBe(problem))

test.each([
  [{ phone: '', state: false }, true],
  [{ phone: '', state: true }, false],
  [{ phone: '79121234567' }, true],
  [{ phone: '7912' }, false],
  [{ phone: '+7 912 123-45-67' }, true],
  [{ phone: 'anna@company.example' }, true],
  [{ phone: 'anna@' }, false],
])('accepts the contact %j: %s', (values, accepted) => {
  expect(phoneIsError(values, false)).toBe(accepted)
  expect(phoneIsError(values, true)).toBe(false)
})
