import type { Company } from './company'

const WEEK = 7 * 86_400_000

/** How often each number that is blocked now has called. */
export function countBlockedCalls({ calls, blackList }: Company) {
  const entries = Object.keys(blackList.telnums)
  const counts = new Map<string, { n: string; week: number; year: number }>()
  for (const { client, start } of calls.between(0, Date.now())) {
    if (!client || !entries.some(entry => blocks(entry, client))) continue
    const count = counts.get(client) ?? { n: client, week: 0, year: 0 }
    count.year++
    if (start > Date.now() - WEEK) count.week++
    counts.set(client, count)
  }
  return [...counts.values()]
}

/** An entry that ends in "*" blocks every number that begins so. */
const blocks = (entry: string, number: string) =>
  entry.endsWith('*') ? number.startsWith(entry.slice(0, -1)) : number === entry
