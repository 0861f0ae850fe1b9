import { asItCame } from '@/core/exchange/kinds'
import type { AccountRecord } from '@/core/requests/employees'
import type { GroupMember, Members } from './splitMembers'

/**
 * Who stays keeps the place; newcomers take calls, after all others. Whoever has left the company leaves the department,
 * but not whose record can't be read, and nobody when there are no records at all.
 */
export function pickMembers(
  { answering, others }: Members,
  users: AccountRecord[],
  chosen: ReadonlySet<string>,
): Members {
  const known = new Set([...answering, ...others].map(({ id }) => id))
  const there = new Set(users.map(({ l }) => l))
  const isComplete = users.length > 0 && users.length === asItCame(users).length
  const stays = ({ id }: GroupMember) => chosen.has(id) && (there.has(id) || !isComplete)
  const newcomers = users.filter(({ l }) => chosen.has(l) && !known.has(l))
  return {
    answering: [
      ...answering.filter(stays),
      ...newcomers.map(({ l, n, j, r, userRole = r }) => ({ id: l, n, j, userRole })),
    ],
    others: others.filter(stays),
  }
}
