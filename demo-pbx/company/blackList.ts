import type { Company } from './company'

export interface BlackList {
  settings: Record<string, unknown>
  /** Number, or beginning of numbers with "*", to the reason. */
  telnums: Record<string, string>
}

const WEEK = 7 * 86_400_000
/** A company that thousands call has barred whole ranges of them. */
export function makeBlackList(clients: readonly string[]): BlackList {
  const ranges = clients.length < 1000 ? ['7900123*'] : new Set(clients.map(client => `${client.slice(0, 7)}*`))
  const telnums = Object.fromEntries([...ranges].map((range, index) => [range, index % 3 ? 'Реклама' : '']))
  return { settings: { blockAnonyms: false }, telnums: { ...telnums, [clients[0] ?? '']: 'Спам' } }
}

/** How often each number that is blocked now has called. */
export function countBlockedCalls({ calls, blackList }: Company) {
  const counts = new Map<string, { n: string; week: number; year: number } | undefined>()
  const lastWeek = Date.now() - WEEK
  for (const { client, start } of calls.between(0, Date.now())) {
    if (!counts.has(client)) counts.set(client, blocks(blackList, client) ? { n: client, week: 0, year: 0 } : undefined)
    const count = counts.get(client)
    if (!count) continue
    count.year++
    if (start > lastWeek) count.week++
  }
  return [...counts.values()].filter(count => count !== undefined)
}

/** An entry that ends in "*" blocks every number that begins so. */
function blocks({ telnums }: BlackList, client: string) {
  const beginnings = Array.from(client, (_digit, index) => `${client.slice(0, index + 1)}*`)
  return [client, ...beginnings].some(entry => entry && Object.hasOwn(telnums, entry))
}
