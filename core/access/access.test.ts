import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { LOGIN_SUCCESS, LOGOUT, SETTINGS_CHANGE_PARTNER } from '@/core/store/actionTypes'
import type { SignedInAccount } from '@/core/store/slices/login'
import { store } from '@/core/store/store'
import * as access from './access'
import { featureConfig } from './featureConfig'
import { canVisit } from './visits'

function signIn(said: Partial<SignedInAccount>) {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws: null, ...said })
}

function allowed() {
  const rights = access.userAccess()
  return {
    dashboard: access.userAccessDashboard(rights),
    company: access.userAccessHistoryExternal(rights),
    own: access.userAccessHistoryMy(rights),
    statistics: access.userAccessStatistic(rights),
    calls: access.userAccessStatisticCalls(rights),
    numbers: access.userAccessStatisticNumbers(rights),
    tariff: access.userAccessTariff(rights),
  }
}

const plg = ['statistics_telnums']
const nothing = {
  dashboard: false,
  company: false,
  own: false,
  statistics: false,
  calls: false,
  numbers: false,
  tariff: false,
}
const officeWork = { dashboard: true, company: true, own: true, statistics: true, calls: true, numbers: false }

test.each<[string, Partial<SignedInAccount>, object]>([
  ['an administrator without rights of his own', { role: 'a', tariffExist: true }, { ...officeWork, tariff: true }],
  ['a user', { role: 'u', tariffExist: true, plg }, { ...officeWork, numbers: true, tariff: false }],
  ['a department head', { role: 'h', tariffExist: true, plg }, { ...nothing, own: true }],
  ['rights that refuse the own calls', { role: 'a', accessRights: { history: { my: {} } } }, nothing],
  ['statistics without views', { role: 'a', accessRights: { statistics: {} }, plg }, { ...nothing, statistics: true }],
  [
    'numbers without their plug-in',
    { role: 'a', accessRights: { statistics: { telnums: true } } },
    { ...nothing, statistics: true },
  ],
  ['a tariff that does not exist', { role: 'a', accessRights: { tariff: true }, tariffExist: false }, nothing],
])('%s', (_case, said, expected) => {
  signIn(said)
  expect(allowed()).toEqual(expected)
})

test.each<[string, Partial<SignedInAccount>, string]>([
  ['duskvane', { role: 'a' }, 'themeMode simCards operationsHistory missedCalls'],
  ['duskvane', { role: 'h' }, 'themeMode'],
  ['harvik', { role: 'a' }, 'themeMode missedCalls'],
  ['pomira', { role: 'a', srv: [] }, 'operationsHistory'],
])('a notification of %s leads %j only to what he has a row for', (partner, said, expected) => {
  connectFakeNavigator()
  store.dispatch({ type: SETTINGS_CHANGE_PARTNER, partner })
  signIn({ tariffExist: true, vue: true, srv: ['push'], ...said })
  const scenes = ['themeMode', 'simCards', 'operationsHistory', 'missedCalls']
  expect(scenes.filter(canVisit).join(' ')).toBe(expected)
})

test('features follow the account that is signed in', () => {
  signIn({ role: 'u', vue: true, historyVersion: 1, srv: ['push'] })
  expect(featureConfig).toMatchObject({ blacklist: true, grade: false, note: false, pushNotification: false })
  signIn({ role: 'a', vue: true, historyVersion: 2, srv: ['push'], plg: ['history_notes'] })
  expect(featureConfig).toMatchObject({ blacklist: true, grade: true, note: true, pushNotification: true })
  store.dispatch({ type: LOGOUT })
  expect(featureConfig).toMatchObject({ blacklist: false, grade: false, note: false, pushNotification: false })
})
