/*
 * Bars one exact number and one range in a generated company, then compares the counts with a
 * plain filter over the same year of calls.
 */
import { countBlockedCalls } from './blackList'
import { makeCompany } from './company'

test('counts the calls of barred numbers and of barred ranges, and no others', () => {
  const company = makeCompany()
  const all = [...company.calls.between(0, Date.now())].map(({ client }) => client)
  const number = all.find(client => client.startsWith('44')) ?? ''
  // Without "*" the entry "79" fits only a caller whose whole number is 79, so it must add nothing
  // here.
  company.blackList.telnums = { [number]: '', '790001*': '', '79': 'a number, no range' }

  const counts = countBlockedCalls(company)
  const barred = all.filter(client => client === number || client.startsWith('790001'))
  expect(new Set(counts.map(({ n }) => n))).toEqual(new Set(barred))
  expect(counts.reduce((sum, { year }) => sum + year, 0)).toBe(barred.length)
  // More than one number shows that the range matched too, not just the exact entry.
  expect(counts.length).toBeGreaterThan(1)
})
