import type { GroupInfo, GroupMemberRecord } from '@/core/requests/departments'

export interface GroupMember extends Pick<GroupMemberRecord, 'n' | 'j' | 'userRole'> {
  /** Login. */
  id: string
}

export interface Members {
  /** Those who take calls, in the order in which they ring. */
  answering: readonly GroupMember[]
  others: readonly GroupMember[]
  /** Logins of all, in the exchange's own order, as long as nobody has changed the lists. */
  listed?: readonly string[]
}

const toMember = ({ '': login = '', id = login, n, j, userRole }: GroupMemberRecord): GroupMember => ({
  id,
  n,
  j,
  userRole,
})

export function splitMembers({ m = [], cm = [] }: Pick<GroupInfo, 'm' | 'cm'>): Members {
  const [all, answering] = [m.map(toMember), cm.map(toMember)]
  const logins = new Set(answering.map(({ id }) => id))
  return {
    answering,
    others: all.filter(({ id }) => !logins.has(id)),
    listed: [...new Set([...all, ...answering].map(({ id }) => id))],
  }
}

/** For somebody who has been deleted. */
export function removeMember(members: Members, login: unknown): Members {
  const isOther = ({ id }: GroupMember) => id !== login
  return { ...members, answering: members.answering.filter(isOther), others: members.others.filter(isOther) }
}
