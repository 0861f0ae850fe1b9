import { defaultPassword } from '@/core/config/constants'
import type { AccountRecord } from '@/core/requests/employees'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { employeeRules } from './employeeRules'
import { makeNewValues, toFields, toValues, type EmployeeValues } from './employeeValues'

const anna = toValues({ l: '123', n: 'Anna', hasSipPass: true, t: '79123456789', rr: { state: false, delay: '5' } })

test('what nobody has touched is not sent as something new', () => {
  expect(toFields(anna, anna, false)).toMatchObject({ l: '123', pwd: '', sipPass: undefined, rr: { state: false } })
})

test.each<[string, Partial<AccountRecord>, object]>([
  ['without a role', {}, { r: undefined }],
  ['with two', { r: 'a', userRole: 'h' }, { r: 'h' }],
  ['whose card has a plain number only', { sim: '79010000200' }, { sim: '79010000200' }],
])('a record %s keeps what it has', (_case, record, sent) => {
  const values = toValues({ l: 'kim', n: 'Kim', ...record })
  expect(toFields({ ...values, phone: '79120000001' }, values, false)).toMatchObject(sent)
})

test.each<[string, Partial<EmployeeValues>, object]>([
  ['an emptied password stays', { pass: '' }, { pwd: '' }],
  ['a new password', { pass: 'secret1' }, { pwd: 'secret1' }],
  ['a password of the desk phone taken away', { sipPass: null }, { sipPass: '' }],
  ['one that was emptied and left', { sipPass: '' }, { sipPass: undefined }],
  ['an address in place of a mobile', { phone: 'anna@firm.example' }, { t: 'anna@firm.example' }],
])('%s', (_case, change, sent) => expect(toFields({ ...anna, ...change }, anna, false)).toMatchObject(sent))

test('a new login of a few digits gets a letter: it would be an extension', () => {
  const fresh = makeNewValues('205')
  const send = (login: string) => toFields({ ...fresh, login }, fresh, true)
  expect([send(' 12345 ').l, send('123456').l, send('1a').l]).toEqual(['u12345', '123456', '1a'])
  expect(send('anna')).toMatchObject({ sipPass: '', pwd: '', ext: '205' })
})

test.each<[field: keyof EmployeeValues, value: string, error: string | undefined]>([
  ['name', ' ', "This field can't contain only spaces"],
  ['name', '.Anna', 'Letters, numbers and a space character are allowed.'],
  ['name', 'Ёлкина-Ли (2)', undefined],
  ['login', 'anna.li-2_', undefined],
  [
    'login',
    'anna li',
    'Latin letters, numbers, underscores, hyphens and dots are allowed. The first character must be a letter',
  ],
  ['pass', '12345', 'Password must contain at least 6 characters'],
  ['pass', 'with blank', 'The password can consist of letters, numbers and must not contain spaces.'],
  ['ext', '', 'Enter internal number'],
  ['ext', '20', 'Internal number must be 3 digits'],
  ['ext', '012', 'Number reserved for emergency services'],
  ['ext', '112', 'Number reserved for emergency services'],
  ['phone', '7912345678', 'Enter your phone number in the format +70001112233'],
  ['phone', '8123456', 'Phone number must contain 8 to 20 digits'],
  ['phone', 'anna.li@firm.example', undefined],
  ['phone', '', undefined],
])('%s "%s": %s', (field, value, error) => {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'admin@company.example', ws: null, ed: 3 })
  const fresh = makeNewValues()
  const rule = employeeRules(fresh, true)[field] as (value: string, values: EmployeeValues) => string | undefined
  const told = rule(value, fresh) || undefined
  expect(told?.replaceAll('\u00a0', ' ')).toBe(error) // some words are tied to the next one
})

test('somebody whose name has letters of other languages can still be edited', () => {
  const aliya = toValues({ l: 'aliya', n: 'Әлия' })
  const { name } = employeeRules(aliya, false)
  expect([name?.('Әлия', aliya), name?.('Әли', aliya)]).toEqual([undefined, expect.stringContaining('Letters')])
})

test('only others find a name odd that begins with a dot', () => {
  const rename = (isOwn: boolean) => employeeRules(anna, false, isOwn).name?.('.Anna', anna)
  expect([rename(true), rename(false)]).toEqual([false, expect.stringContaining('Letters')])
})

test('a stand-in is no password to be judged', () => {
  const { pass, sipPass } = employeeRules(anna, false)
  expect([pass?.(defaultPassword, anna), pass?.('', anna), sipPass?.('', anna)]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
})
