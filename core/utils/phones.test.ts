import { currentTexts } from '@/texts/table'
import {
  formatSearchToPhone,
  maskBlackList,
  maskCommonPhone,
  maskCustomPhone,
  phoneIsError,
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
  [{ phone: 'anna@company.example' }, true],
  [{ phone: 'anna@' }, false],
])('accepts the contact %j: %s', (values, accepted) => {
  expect(phoneIsError(values, false)).toBe(accepted)
  expect(phoneIsError(values, true)).toBe(false)
})
