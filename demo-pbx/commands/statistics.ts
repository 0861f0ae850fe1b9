/*
 * Answers getstat: it turns the asked period into real time, collects the calls that the person
 * may see, and hands them to one of three counters. The kinds by number and by person return
 * early, and only the plain counts are cut into slots. The bounds must be shifted before the calls
 * are looked up, because both the search and the slots rely on them.
 */
import { command, type Command } from '../command'
import { anyCall, visibleCalls } from '../company/findCalls'
import { countByNumber, countByPerson, countBySlot, cutPeriod, type Slot } from '../company/statistics'
import { listOf, maybe, oneOf, text, utcTime } from '../fields'

export const statistics: Record<string, Command> = {
  getstat: command(
    {
      type: oneOf('counts', 'accounts', 'telnums_stats'),
      start: utcTime,
      end: utcTime,
      period: oneOf('d', 'w', 'm'),
      via: maybe(listOf(text)),
      n: maybe(oneOf('true')),
    },
    ({ company, person }, { type, period, via = [], ...bounds }) => {
      // Only the numbers' statistics are asked for on the company's own clock.
      const shift = type === 'telnums_stats' ? company.offset * 60_000 : 0
      // With offset -180 a start sent as 00:00Z becomes 21:00Z of the day before, which is
      // midnight for the company.
      const start = Date.parse(bounds.start) + shift
      const end = Date.parse(bounds.end) + shift + 999 // the whole last second belongs to the period
      // The asked values come after anyCall so that they replace its defaults.
      const calls = visibleCalls(company, person, { ...anyCall, start, end, via })

      if (type === 'telnums_stats') return { response: { total: countByNumber(calls) } }
      if (type === 'accounts') return { response: describePeople(countByPerson(calls)) }
      const slots = cutPeriod(start, end, period, company.offset)
      // Both lists come from the same slots, so the counts and their intervals cannot drift apart.
      return { response: { data: countBySlot(calls, slots), interval: slots.map(describeSlot) } }
    },
  ),
}

const describeSlot = (slot: Slot) => slot.map(time => new Date(time).toISOString())

function describePeople({ data, people }: ReturnType<typeof countByPerson>) {
  const namesBy = (field: 'name' | 'position') => Object.fromEntries(people.map(one => [one.login, one[field]]))
  return { data, n: namesBy('name'), l: namesBy('position') }
}
