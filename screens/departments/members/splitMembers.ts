import type { GroupInfo, GroupMemberRecord } from '@/core/requests/departments'

export interface GroupMember extends Pick<GroupMemberRecord, 'n' | 'j' | 'userRole'> {
  /** Login. */
  id: string
}

export interface Members {
  /** Those who take calls, in the order in which they ring. */
  answering: readonly GroupMember[]
  others: readonly GroupMember[]
}

const toMember = ({ '': login = '', id = login, n, j, userRole }: GroupMemberRecord): GroupMember => ({
  id,
  n,
  j,
  userRole,
})

export function splitMembers({ m, cm }: Pick<GroupInfo, 'm' | 'cm'>) {
  const answering = (cm ?? []).map(toMember)
  const logins = new Set(answering.map(({ id }) => id))
  return { answering, others: (m ?? []).map(toMember).filter(({ id }) => !logins.has(id)) }
}
