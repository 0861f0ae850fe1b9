/*
 * Checks how one user's save is laid over what somebody else has saved since the form was opened.
 * The versions go into mergeGroup in the order mine, opened, newest. Members are written as short
 * strings, which `read` turns into fields and `write` turns back.
 */
import { reply } from '@/core/exchange/types'
import { getGroupInfo } from '@/core/requests/departments'
import { toFields, toKeptFields, toValues } from './groupValues'
import { mergeGroup } from './mergeGroup'

/** "ab|c": a and b take calls, c doesn't. */
function read(text: string) {
  const [cm = '', others = ''] = text.split('|')
  return toFields(toValues({ id: 'dep1', m: [...cm, ...others].map(id => ({ id })), cm: [...cm].map(id => ({ id })) }))
}
const write = ({ m, cm }: ReturnType<typeof toFields>) =>
  `${cm.join('')}|${m.filter(login => !cm.includes(login)).join('')}`

// Each row was opened as "ab|c". In the first, mine swaps a and b while the newest adds x, and
// "bax|c" keeps both. Taking somebody out wins over moving him, whoever did which.
test.each([
  ['a new order, and somebody new', 'ba|c', 'abx|c', 'bax|c'],
  ['somebody new in the first place', 'yab|c', 'abx|c', 'yabx|c'],
  ['whom the user has moved, and the other one has taken out', 'b|ca', 'b|c', 'b|c'],
  ['whom the user has taken out, and the other one has moved', 'b|c', 'b|ca', 'b|c'],
  ['the same one added to different lists', 'aby|c', 'ab|cy', 'aby|c'],
])('members of a department that two people edit: %s', (_case, mine, newest, expected) => {
  expect(write(mergeGroup(read(mine), read('ab|c'), read(newest)))).toBe(expected)
})

test('an option that was switched on and off again is as somebody else has left it', () => {
  // Undefined and false are both off, so mine counts as untouched and the newest value, true,
  // stands.
  const [opened, mine, newest] = [undefined, false, true].map(queue => {
    return toFields(toValues({ id: 'dep1', n: 'Sales', adv: { st: true, queue } }))
  })
  expect(mergeGroup(mine!, opened!, newest!).adv.queue).toBe(true)
})

test('options are shown as they are meant, and go back as they came', () => {
  const adv = { st: '1', queue: '0', cb: '0', speed: 5 }
  const { group } = getGroupInfo('dep1')[reply]({ group: { id: 'dep1', n: 'Sales', adv } }, () => {}) ?? {}
  const opened = toValues(group!)
  expect(opened.adv).toEqual({ st: true, queue: false, cb: false, speed: 5 })
  // Only `cb` differs from what was opened. `st` and `queue` are untouched and so come from the
  // kept fields, as '1' and '0'.
  const mine = toFields({ ...opened, adv: { ...opened.adv, cb: true } })
  expect(mergeGroup(mine, toFields(opened), toKeptFields(group!)).adv).toMatchObject({ ...adv, cb: true })
})
