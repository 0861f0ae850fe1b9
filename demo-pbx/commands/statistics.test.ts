/*
 * Asks for the same seven days in four ways, three kinds of getstat and one gethistory, and
 * expects each to arrive at the same number of incoming calls. The week is built once on the
 * company's clock and then shifted to suit the command. Offsets on both sides of UTC, one of them
 * no whole hour, would bring out calls counted on a wrong day.
 */
import { makeCompany } from '../company/company'
import { Exchange } from '../exchange'
import { PbxSession } from '../session'

const DAY = 86_400_000

test.each([-180, 300, -345])('a week of a company %s minutes from UTC is the same in all figures', async offset => {
  const exchange = new Exchange(makeCompany('pomira', undefined, { timeZone: 'Somewhere', offset }))
  const session = new PbxSession(exchange, 'localhost')
  session.login = 'admin'
  // The company's midnight, written as if its clock were UTC. At offset -180 and 22:00 UTC it is
  // already 01:00 there, so the next date is taken.
  const today = Math.floor((Date.now() - offset * 60_000) / DAY) * DAY
  const week = (shift: number) => ({
    start: new Date(today - 7 * DAY + shift).toISOString(),
    end: new Date(today - 1000 + shift).toISOString(),
  })
  const ask = async (command: object) => {
    const reply = (await exchange.answer(session, { ...command })) as { response: Record<string, unknown> }
    return reply.response
  }
  const sum = (rows: unknown, column: number) =>
    Object.values(rows as Record<string, number[]>).reduce((all, row) => all + (row[column] ?? 0), 0)

  // Adding the offset gives the real moment: at -180 the company's midnight is 21:00 UTC of the
  // day before.
  const utc = week(offset * 60_000)
  const { data, interval } = await ask({ '': 'getstat', type: 'counts', period: 'd', ...utc })
  const people = await ask({ '': 'getstat', type: 'accounts', period: 'd', n: 'true', ...utc })
  // These are asked for on the company's own clock.
  const numbers = await ask({ '': 'getstat', type: 'telnums_stats', period: 'd', via: [], ...week(0) })
  const filter = { compact: true, newApi: true, CallType: 'in', counted: 1, emotionality: '', notes: true }
  const history = await ask({ '': 'gethistory', ...filter, ...utc })

  const incoming = (history.Calls as [string, unknown[]][]).flatMap(([, calls]) => calls).length
  expect(incoming).toBeGreaterThan(50)
  expect(interval).toHaveLength(7)
  // Incoming calls missing from the rows by person are in column 2 of the counts, so the two are
  // added.
  expect([sum(data, 0), sum(numbers.total, 0), sum(people.data, 0) + sum(data, 2)]).toEqual([
    incoming,
    incoming,
    incoming,
  ])
})
