import type { Call } from './calls'
import type { Person } from './people'

export type Slot = [start: number, end: number]

const DAY = 86_400_000

/**
 * Days, weeks or months from the asked start on, those to come included. Each ends on its last millisecond.
 * Months are as long as they are on the company's own clock; `offset` are the minutes from there to UTC.
 */
export function cutPeriod(start: number, end: number, period: 'd' | 'w' | 'm', offset: number): Slot[] {
  const beginningOf = (index: number) => {
    if (period === 'm') return addMonths(start - offset * 60_000, index) + offset * 60_000
    return start + index * (period === 'w' ? 7 : 1) * DAY
  }
  const slots: Slot[] = []
  for (let from = start; from <= end; from = beginningOf(slots.length)) {
    slots.push([from, Math.min(beginningOf(slots.length + 1) - 1, end)])
  }
  return slots
}

/** A day that the month lacks becomes its last one. */
function addMonths(time: number, months: number) {
  const date = new Date(time)
  const day = date.getUTCDate()
  date.setUTCMonth(date.getUTCMonth() + months)
  if (date.getUTCDate() !== day) date.setUTCDate(0)
  return date.getTime()
}

/** For each slot: incoming calls, outgoing ones, missed ones, all, and outgoing ones without an answer. */
export function countBySlot(newestFirst: Iterable<Call>, slots: readonly Slot[]) {
  const counts = slots.map((): number[] | null => null)
  let index = slots.length - 1
  for (const { start, type } of newestFirst) {
    while (index > 0 && start < (slots[index]?.[0] ?? 0)) index--
    const count = (counts[index] ??= [0, 0, 0, 0, 0])
    add(count, type === 'in' || type === 'missed' ? 0 : 1)
    add(count, 3)
    if (type === 'missed') add(count, 2)
    if (type === 'noanswer') add(count, 4)
  }
  return counts
}

/** Stands for whoever answered without being an employee. */
const OTHERS = '@other'
const FAILED = 6

/**
 * By login: calls answered in and out; of those in, then of those out, the ones under a minute and the others;
 * outgoing ones without an answer; then, in the same order, the seconds of the six kinds that were answered.
 */
export function countByPerson(calls: Iterable<Call>) {
  const data: Record<string, number[]> = {}
  const people = new Map<string, Person>()
  for (const { type, side, person, seconds } of calls) {
    if (type === 'missed') continue
    const login = side === 'fax' ? OTHERS : person.login
    if (login !== OTHERS) people.set(login, person)
    const count = (data[login] ??= Array.from({ length: 13 }, () => 0))
    if (type === 'noanswer') {
      add(count, FAILED)
      continue
    }
    const direction = type === 'in' ? 0 : 1
    for (const kind of [direction, 2 + 2 * direction + (seconds < 60 ? 0 : 1)]) {
      add(count, kind)
      add(count, FAILED + 1 + kind, seconds)
    }
  }
  return { data, people: [...people.values()] }
}

/** By company number: incoming calls, missed ones, and how many different callers each of them had. */
export function countByNumber(calls: Iterable<Call>) {
  const callers = new Map<string, { all: string[]; missed: string[] }>()
  for (const { type, via, client } of calls) {
    if (type !== 'in' && type !== 'missed') continue
    const known = callers.get(via.number) ?? { all: [], missed: [] }
    known.all.push(client)
    if (type === 'missed') known.missed.push(client)
    callers.set(via.number, known)
  }
  const count = ({ all, missed }: { all: string[]; missed: string[] }) => [
    all.length,
    missed.length,
    new Set(all).size,
    new Set(missed).size,
  ]
  return Object.fromEntries([...callers].map(([number, known]) => [number, count(known)]))
}

const add = (counts: number[], index: number, amount = 1) => (counts[index] = (counts[index] ?? 0) + amount)
