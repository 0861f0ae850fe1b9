import type { AccountRecord } from '@/core/requests/employees'
import type { Members } from './splitMembers'

/** Who stays keeps the place; newcomers take calls, after all others. Whoever has left the company leaves the department. */
export function pickMembers(
  { answering, others }: Members,
  users: AccountRecord[],
  chosen: ReadonlySet<string>,
): Members {
  const known = new Set([...answering, ...others].map(({ id }) => id))
  const there = new Set(users.flatMap(({ l }) => (chosen.has(l) ? l : [])))
  const newcomers = users.filter(({ l }) => there.has(l) && !known.has(l))
  return {
    answering: [
      ...answering.filter(({ id }) => there.has(id)),
      ...newcomers.map(({ l, n, j, r, userRole = r }) => ({ id: l, n, j, userRole })),
    ],
    others: others.filter(({ id }) => there.has(id)),
  }
}
