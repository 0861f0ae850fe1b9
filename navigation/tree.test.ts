import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import type { LoginState } from '@/core/store/slices/login'
import { store } from '@/core/store/store'
import { buildTabs, type TreeKeys } from './tree'

const keys: TreeKeys = {
  language: 'ru-RU',
  partner: 'pomira',
  isLoggedIn: true,
  isFirstLaunch: false,
  loginStamp: null,
}

const all = 'dashboard history statistics tariff settings'

test.each<[string, Partial<LoginState>, Partial<TreeKeys> | undefined, tabs: string, shown: string]>([
  ['an administrator', { role: 'a', tariffExist: true }, undefined, all, 'dashboard'],
  ['a user', { role: 'u', tariffExist: true }, undefined, 'dashboard history statistics settings', 'dashboard'],
  ['a department head', { role: 'h' }, undefined, 'history settings', 'history'],
  [
    'somebody with rights of his own',
    { role: 'a', accessRights: { statistics: true } },
    undefined,
    'history statistics settings',
    'history',
  ],
  [
    'a company that has to pay',
    { role: 'a', tariffExist: true, partner: 'duskvane', state: 'blocked' },
    undefined,
    all,
    'tariff',
  ],
  ['a language just chosen', { role: 'a', tariffExist: true }, { language: 'en-US' }, all, 'settings'],
  [
    'a language that came with the sign-in',
    { role: 'h' },
    { language: 'en-US', isLoggedIn: false },
    'history settings',
    'history',
  ],
])('tabs of %s', (_case, account, previous, tabs, shown) => {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'a@firm.example', ws: null, ...account })
  const tree = buildTabs(keys, store.getState().login, previous && { ...keys, ...previous })
  expect(tree.stacks.map(({ first }) => first).join(' ')).toBe(tabs)
  expect(tree.stacks[tree.index]?.first).toBe(shown)
})
