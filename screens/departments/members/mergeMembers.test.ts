import { mergeMembers } from './mergeMembers'
import type { Members } from './splitMembers'

/** "ab|c": a and b take calls, c doesn't. */
function read(text: string): Members {
  const [answering = [], others = []] = text.split('|').map(part => [...part].map(id => ({ id })))
  return { answering, others }
}
const write = ({ answering, others }: Members) =>
  [answering, others].map(list => list.map(({ id }) => id).join('')).join('|')

test.each([
  ['nothing changed', 'ab|c', 'ab|c', 'ab|c'],
  ['only somebody else has changed it', 'ab|c', 'bax|', 'bax|'],
  ['both have added somebody', 'aby|c', 'abx|c', 'abxy|c'],
  ['a new order, and somebody new', 'ba|c', 'abx|c', 'bax|c'],
  ['somebody new in the first place', 'yab|c', 'abx|c', 'yabx|c'],
  ['whom the other one has taken out', 'ba|c', 'b|c', 'b|c'],
  ['whom the user has moved, and the other one has taken out', 'b|ca', 'b|c', 'b|c'],
  ['whom the user has taken out, and the other one has moved', 'b|c', 'b|ca', 'b|c'],
  ['the same one added to different lists', 'aby|c', 'ab|cy', 'aby|c'],
])('members of a department that two people edit: %s', (_case, mine, newest, expected) => {
  expect(write(mergeMembers(read(mine), read('ab|c'), read(newest)))).toBe(expected)
})
