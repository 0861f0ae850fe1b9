import { SceneRouter, type SceneNavigator } from '@/core/router'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import type { SignedInAccount } from '@/core/store/slices/login'
import { store } from '@/core/store/store'
import { checkNews, newsCards, partnerFilterFunction } from './newsCards'
import { checkVersion } from './versions'

beforeAll(() => SceneRouter.connect({ has: () => true } as unknown as SceneNavigator))

test.each([
  ['2.10.1', '2.1.7', true],
  ['2.9.1', '2.9.7', false],
  ['2.05.0', '2.5.0', true],
  ['2.12.0', null, true],
])('%s is another version than %s: %s', (running, stored, expected) => {
  expect(checkVersion(running, stored)).toBe(expected)
})

test.each([
  ['2.9.4', true],
  ['2.12.0', false],
  ['1.40', true],
  ['2.x', false],
  ['', false],
  [undefined, false],
])('there are news since %s: %s', (previous, expected) => {
  expect(checkNews(previous, newsCards()?.allCards)).toBe(expected)
})

const everything = { vue: true, srv: ['push'], plg: ['history_notes', 'statistics_telnums'] }

test.each<[string, Partial<SignedInAccount>, string]>([
  ['an administrator', { role: 'a', ...everything }, '1 2 3 4 9 10 11 12 13 14 15'],
  ['an older exchange', { role: 'a' }, '1 2 3 12 13 15'],
  ['a limited user', { role: 'r', ...everything }, '1 3 10 11 12 13 15'],
])('the edition of pomira tells %s of what he can reach', (_case, account, expected) => {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws: null, ...account })
  const cards = newsCards()?.allCards.flatMap(group => group.cards.map(card => card.picture.slice(4)))
  expect(cards?.join(' ')).toBe(expected)
})

test.each([
  [undefined, true],
  [['pomira'], true],
  [['harvik'], false],
  [['*'], true],
  [['*', '!pomira'], false],
  [['*', '!pomira', 'pomira'], true],
])('a card for %j is in the edition of pomira: %s', (partner, expected) => {
  expect(partnerFilterFunction({ partner })).toBe(expected)
})
