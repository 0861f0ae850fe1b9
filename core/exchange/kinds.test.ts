/*
 * Checks what the kinds make of odd values and which names they report on the way. Each row holds
 * a kind, a value, the expected result and the reported names in order; null as a result means
 * that nothing could be made of the value.
 */
import {
  anything,
  asItCame,
  byKey,
  either,
  exactly,
  flag,
  list,
  maybe,
  number,
  or,
  record,
  text,
  tuple,
  type Kind,
} from './kinds'

const card = record({ tn: text }, { ftn: text, minutes: number, isFree: flag })
/**
 * The user may be missing, but one that is there and can't be read makes this needed field null,
 * and the whole record with it. The inner name is reported first: tn, then user.
 */
const answer = record({ user: maybe(card) }, {})
const restricted = either(record({ light: exactly(true) }, {}), list(card))

test.each<[string, Kind<unknown>, unknown, unknown, string[]]>([
  ['a number for a text', card, { tn: 7 }, { tn: '7' }, []],
  ['a text for a number, and nothing', card, { tn: '7', minutes: '5', ftn: null }, { tn: '7', minutes: 5 }, []],
  ['a text for a flag', list(flag), ['1', '0', '', 1], [true, false, false, true], []],
  ['odd fields', card, { tn: '7', ftn: {}, isFree: 'no', own: {} }, { tn: '7', own: {} }, ['ftn', 'isFree']],
  ['a record without what it needs', card, { ftn: '7' }, null, ['tn']],
  ['an empty list in other words', list(card), {}, [], []],
  ['a broken item', list(card), [{ tn: '1' }, null, { tn: '2' }], [{ tn: '1' }, { tn: '2' }], ['item']],
  ['a text for a list', list(card), 'none', null, []],
  ['places that count', list(or(list(number), [])), [[1], 7, null], [[1], [], []], ['value']],
  ['an empty table in other words', byKey(card), [], {}, []],
  ['an empty record in other words', record({}, { minutes: number }), [], {}, []],
  ['a broken entry', byKey(card), { a: { tn: '1' }, b: 1 }, { a: { tn: '1' } }, ['item']],
  ['a pair', tuple(text, list(number)), ['Monday', [1]], ['Monday', [1]], []],
  ['half a pair', tuple(text, list(number)), ['Monday'], null, []],
  ['a record that is gone', answer, {}, {}, []],
  ['a record that can not be read, which is not gone', answer, { user: {} }, null, ['tn', 'user']],
  ['the second of two kinds', restricted, [{ tn: '1' }], [{ tn: '1' }], []],
  ['neither of two kinds', restricted, 5, null, []],
  ['false, which is something', anything, false, false, []],
])('reads %s', (_case, kind, given, expected, lost) => {
  const mended = jest.fn()
  expect(kind(given, mended)).toEqual(expected)
  // Joins the arguments of all calls, so an isAside passed along would show up here as true.
  expect(mended.mock.calls.flat()).toEqual(lost)
})

test('what goes back whole goes back as it came', () => {
  const sent = { tn: 7, ftn: {}, own: { a: 1 } }
  const read = card(sent, () => {})
  // Reading made a copy, with tn as '7' and ftn undefined; toBe demands the very object that was
  // sent.
  expect(read && asItCame(read)).toBe(sent)
})
