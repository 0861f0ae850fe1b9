import { reply } from '@/core/exchange/types'
import { getAccounts } from '@/core/requests/employees'
import { pickMembers } from './pickMembers'

const members = { answering: [{ id: 'a' }, { id: 'b' }], others: [{ id: 'c' }] }

test.each<[string, logins: unknown[], chosen: string, expected: string]>([
  ['all as they were', ['a', 'b', 'c', 'd'], 'abc', 'ab|c'],
  ['one less, one more', ['d', 'c', 'b', 'a'], 'bcd', 'bd|c'],
  ['somebody who has left the company', ['a', 'c'], 'abc', 'a|c'],
  ['somebody whose record is odd', ['a', {}, 'c'], 'abc', 'ab|c'],
  ['an odd record, and one less', ['a', {}, 'c'], 'ab', 'ab|'],
  ['no answer worth the name', [], 'abc', 'ab|c'],
])('members of a department: %s', (_case, logins, chosen, expected) => {
  const answer = getAccounts()[reply]({ users: logins.map(l => ({ l, n: 'Name' })) }, () => {})
  const { answering, others } = pickMembers(members, answer?.users ?? [], new Set(chosen))
  expect([answering, others].map(list => list.map(({ id }) => id).join('')).join('|')).toBe(expected)
})
