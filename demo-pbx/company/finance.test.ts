/*
 * Checks that the generated charges agree with the plan and options they were made from, how a
 * switched-off company's list differs from the usual one, and that the asked count and order hold
 * for a long list.
 */
import { makeCharges } from './charges'
import { listCharges, makeFinance } from './finance'

const moscow = -180

test("the last month's charges are the plan and its options, without those that are free", () => {
  const { fee, options, charges } = makeFinance(24, moscow)
  // Only monthly fees have parts, and the list is newest first, so this finds the latest month.
  const month = charges.find(({ sub_charge: parts }) => parts)
  const charged = [month, ...(month?.sub_charge ?? [])].reduce((sum, charge) => sum + (charge?.amount ?? 0), 0)
  const paid = options.filter(({ isFree }) => !isFree)
  expect(charged).toBe(paid.reduce((sum, option) => sum + option.fee * option.count, fee))
  // At least one option must be free, or the test would not show that such options are left out.
  expect(paid.length).toBeLessThan(options.length)
})

test('who is switched off could not pay the last month, and has bought nothing since', () => {
  const usual = makeFinance(24, moscow)
  const owing = listCharges({ ...usual, state: 'frozen' })
  const months = usual.charges.filter(({ sub_charge: parts }) => parts)
  expect(owing[0]).toMatchObject({ timestamp: months[0]?.timestamp, fail: true })
  // The month before is still the very same object: only the unpaid one is replaced by a copy.
  expect(owing.find(({ sub_charge: parts }) => parts)).toBe(months[1])
})

test('as many charges as asked for, newest first', () => {
  const times = makeCharges(10_000, 1, [], moscow).map(({ timestamp }) => timestamp)
  expect(times).toHaveLength(10_000)
  // The times are copied first because sort and reverse change a list in place.
  expect(times).toEqual([...times].sort().reverse())
})
