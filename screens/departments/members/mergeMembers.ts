import { mergeLists } from '@/core/form/keepNewest'
import type { GroupMember, Members } from './splitMembers'

type List = readonly GroupMember[]

const idOf = ({ id }: GroupMember) => id
const idsOf = (list: List) => new Set(list.map(idOf))
const allOf = ({ answering, others }: Members) => [...answering, ...others]

/** The members to save: the user's own changes, laid over what somebody else has made of the department meanwhile. */
export function mergeMembers(mine: Members, opened: Members, newest: Members): Members {
  const merge = (read: (members: Members) => List) => mergeLists([mine, opened, newest].map(read), idOf)
  const members = idsOf(merge(allOf))
  const ringing = merge(({ answering }) => answering).filter(({ id }) => members.has(id))
  const answering = isReordered(mine.answering, opened.answering) ? arrange(ringing, mine.answering) : ringing
  const ids = idsOf(answering)
  return { answering, others: merge(({ others }) => others).filter(({ id }) => members.has(id) && !ids.has(id)) }
}

/** Whether the list has more to it than members who were added at its end, or taken out. */
function isReordered(mine: List, opened: List) {
  const [now, before] = [idsOf(mine), idsOf(opened)]
  const usual = [...opened.filter(({ id }) => now.has(id)), ...mine.filter(({ id }) => !before.has(id))]
  return usual.map(idOf).join() !== mine.map(idOf).join()
}

/** In the user's order; those whom he doesn't know of come last. */
function arrange(list: List, mine: List): List {
  const [wanted, known] = [idsOf(list), idsOf(mine)]
  return [...mine.filter(({ id }) => wanted.has(id)), ...list.filter(({ id }) => !known.has(id))]
}
