/*
 * Checks whether the form finds something to save, and what its rules say of a name and a number.
 * Both tables start from one loaded department, which toValues turns into the values of a freshly
 * opened form.
 */
import type { GroupInfo } from '@/core/requests/departments'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { groupRules, isChanged, isIncomplete, toValues, type GroupValues } from './groupValues'

const person = (login: string) => ({ '': login })
const loaded: GroupInfo = {
  id: 'dep1',
  n: 'Sales',
  ext: '900',
  co: 'ALL',
  adv: { st: true, media: 'wait.wav' },
  m: [person('a'), person('b'), person('c')],
  cm: [person('b'), person('a')],
}
const { members } = toValues(loaded)

// The first object changes the record, the second what the form holds afterwards. An empty `tmd`
// and a null `vm` equal missing ones because toFields brings both to the same empty value. With
// `st` off on both sides, `cb` isn't compared.
test.each<[string, Partial<GroupInfo>, Partial<GroupValues>, boolean]>([
  ['as it was loaded, with what it lacked filled in', {}, {}, false],
  ['a distribution whose ring time nobody has set', { co: 'BYORDER' }, {}, true],
  ['back at the answering machine', {}, { timeout: { tm: 120, tmd: '', vm: null, vmn: null } }, false],
  ['a sound file with another name', {}, { adv: { st: true, media: 'wait.wav', median: 'Wait' } }, false],
  ['another message', {}, { adv: { st: true, media: 'other.wav' } }, true],
  ['options that are off in another way', { adv: { st: false } }, { adv: { st: null, cb: true } }, false],
  ['another order of ringing', {}, { members: { ...members, answering: members.answering.toReversed() } }, true],
  ['another order of all', { m: loaded.m?.toReversed() }, { members }, false],
])('whether there is something to save: %s', (_case, record, values, expected) => {
  const group = { ...loaded, ...record }
  const opened = toValues(group)
  expect(isIncomplete(group) || isChanged({ ...opened, ...values }, opened)).toBe(expected)
})

// The first two rows belong together: the same kind of letters passes in the loaded name and is
// refused in a new one.
test.each<['n' | 'ext', string, string | undefined]>([
  ['n', 'Қызмет', undefined], // its own name
  ['n', 'Қызметтер', 'Letters'],
  ['n', '   ', 'only spaces'],
  ['ext', '12', 'must be 3 digits'],
  ['ext', '012', 'emergency'],
  ['ext', '205', undefined],
])('what is wrong with %s "%s"', (key, text, expected) => {
  store.dispatch({ type: LOGIN_SUCCESS, account: 'admin@company.example', ws: null, ed: 3 })
  const values = toValues(loaded)
  const error = groupRules({ ...loaded, n: 'Қызмет' })[key]?.(text, values)
  // A name that matches the pattern makes the rule answer false, not undefined, so any empty
  // answer counts as no error.
  if (expected) expect(error).toContain(expected)
  else expect(error || undefined).toBeUndefined()
})
