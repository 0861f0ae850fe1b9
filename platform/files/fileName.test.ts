import { freeFileName, safeFileName } from './fileName'

test.each([
  ['call.mp3', 'call.mp3'],
  ['../../etc/passwd', '_.._etc_passwd'],
  ['a\\b:c?.wav', 'a_b_c_.wav'],
  ['..', 'file'],
  ['', 'file'],
])('%j is saved as %j', (name, safe) => {
  expect(safeFileName(name)).toBe(safe)
})

test('an existing file is kept', () => {
  const taken = ['call.mp3', 'call (1).mp3', '.hidden']
  const find = (name: string) => freeFileName(name, candidate => taken.includes(candidate))
  expect([find('call.mp3'), find('other.mp3'), find('.hidden')]).toEqual(['call (2).mp3', 'other.mp3', '.hidden (1)'])
})
