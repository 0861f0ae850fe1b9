import { findLoginError, readTyped, showLogin, toLogin } from './typedLogin'

/** Types the keys one after another at the end of the field; "<" takes the last character away. */
function type(keys: string) {
  let typed = ''
  for (const key of keys) {
    const shown = showLogin(typed)
    typed = readTyped(typed, key === '<' ? shown.slice(0, -1) : shown + key)
  }
  return typed
}

test.each([
  ['702@company.example', '702@company.example', '702@company.example'],
  ['800-a@company.example', '800-a@company.example', '800-a@company.example'],
  ['9.anna@company.example', '9.anna@company.example', '9.anna@company.example'],
  ['999', '+7 (999', '7999'],
  ['89123456789', '+7 (912) 345-67-89', '79123456789'],
  ['91234567890123', '+7 (912) 345-67-89', '79123456789'],
  ['912<<3', '+7 (93', '793'],
  ['9<', '', ''],
  ['+', '', ''],
  ['anna<<@', 'an@', 'an@'],
])('typing %s shows %s', (keys, shown, login) => {
  expect(showLogin(type(keys))).toBe(shown)
  expect(toLogin(type(keys))).toBe(login)
})

test.each([
  ['+7 (912) 345-67-89', '79123456789'],
  ['(999) 123-45-67', '9991234567'],
  ['  anna@company.example ', 'anna@company.example'],
])('"%s" pasted over the text means %s', (text, login) => {
  expect(toLogin(readTyped('912', text))).toBe(login)
})

test.each([
  ['', 'LOGIN_REQUIRED'],
  ['79123', 'PHONE_FORMAT_ERROR'],
  ['79123456789', undefined],
  ['anna', 'LOGIN_FORMAT_ERROR'],
  ['anna@company', 'LOGIN_FORMAT_ERROR'],
  ['an"na@company.example', 'WRONG_PASS_LOGIN'],
  ['702@company.example', undefined],
  ['admin@localhost:8090', undefined],
])('the login "%s": %s', (login, error) => {
  expect(findLoginError(login)).toBe(error)
})
