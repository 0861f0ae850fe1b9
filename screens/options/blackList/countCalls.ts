import type { BlackListEntries } from '@/core/requests/history'

export interface Calls {
  week: number
  year: number
}

/** Calls from one number, as the exchange has counted them. */
export interface CountedNumber extends Partial<Calls> {
  n: string
}

/** So many numbers are looked through before the page gets its turn. */
const AT_ONCE = 250

/** What is searched for: the digits that a number must hold to belong to an entry. */
export const digitsOf = (entry: string) => entry.replace(/\*$/, '')

/**
 * Adds up the calls of each entry: of every number that holds its digits. Each number is taken apart once, which for
 * long lists is much quicker than to look for every entry in every number.
 */
export async function countCalls(telnums: BlackListEntries, numbers: readonly CountedNumber[] = []) {
  const counts = new Map(Object.keys(telnums).map((entry): [string, Calls] => [digitsOf(entry), { week: 0, year: 0 }]))
  const lengths = new Set([...counts.keys()].map(digits => digits.length))
  for (const [index, number] of numbers.entries()) {
    if (index % AT_ONCE === AT_ONCE - 1) await new Promise(resolve => setTimeout(resolve))
    for (const digits of findParts(number.n, lengths)) addCalls(counts.get(digits), number)
  }
  return counts
}

/** Each part of the text that has one of the lengths. */
function findParts(text: string, lengths: ReadonlySet<number>) {
  const parts = new Set<string>()
  for (const length of lengths) {
    for (let start = 0; start + length <= text.length; start++) parts.add(text.slice(start, start + length))
  }
  return parts
}

function addCalls(calls: Calls | undefined, { week = 0, year = 0 }: CountedNumber) {
  if (!calls) return
  calls.week += week
  calls.year += year
}

/** The same for one entry that has just been added. */
export function countOne(entry: string, numbers: readonly CountedNumber[]): Calls {
  const digits = digitsOf(entry)
  const calls = { week: 0, year: 0 }
  for (const number of numbers) if (number.n.includes(digits)) addCalls(calls, number)
  return calls
}
