import { checkChosen, findNew } from '@/core/company/checkChosen'
import type { Answer, Ask, Failure } from '@/core/exchange/types'
import { isMissing, mergeVersions, type Versions } from '@/core/form/merge'
import { unknownObject } from '@/core/loading/checkEntity'
import { createOnce } from '@/core/loading/createOnce'
import { addGroup, getGroupInfo, getGroups, listGroups, updateGroup } from '@/core/requests/departments'
import { toFields, toKeptFields, type FieldsToSend, type GroupValues } from './groupValues'
import { mergeGroup } from './mergeGroup'

/** Makes a new department. `opened` is what the form began with. */
export const createGroup = (ask: Ask, values: GroupValues, opened: GroupValues) =>
  createOnce<GroupValues, unknown>(opened, values, {
    findAlike: sent => findGroups(ask, sent),
    async create() {
      const fields = toFields(values)
      const checked = await checkChosen(ask, listChosen(fields, toFields(opened)))
      return checked.ok ? ask(addGroup(fields)) : checked
    },
    change: (id, versions) => changeGroup(ask, versions, id),
  })

/** Ids of the departments that have the name and the number of one of these. */
async function findGroups(ask: Ask, sent: readonly GroupValues[]): Promise<Answer<readonly string[]>> {
  const groups = await ask(getGroups())
  if (!groups.ok) return groups
  const namesakes = listGroups(groups.data).filter(({ n }) => sent.some(one => one.n === n))
  const answers = await Promise.all(namesakes.map(({ id }) => ask(getGroupInfo(id))))
  const lost = answers.find((answer): answer is Failure => !answer.ok && answer.reason !== 'refused')
  if (lost) return lost // there may be one all the same
  const found = answers.flatMap(answer => (answer.ok && answer.data.group) || [])
  const alike = found.filter(({ n, ext }) => sent.some(one => one.n === n && one.ext === ext))
  return { ok: true, data: alike.map(({ id }) => id) }
}

/**
 * Lays the user's versions over what the department is by now. The exchange doesn't tell the id of a new one: what was
 * made from this very form has to be found.
 */
export async function changeGroup(ask: Ask, versions: Versions<GroupValues>, id?: string): Promise<Answer<unknown>> {
  const found = id ? ({ ok: true, data: [id] } as const) : await findGroups(ask, versions.slice(0, -1))
  if (!found.ok) return found
  const newest = await ask(getGroupInfo(found.data[0] ?? ''))
  if (!newest.ok) return newest
  const { group } = newest.data
  if (!group) return unknownObject
  const [{ members }] = versions
  const isLost = isMissing(members.others, group.m) || isMissing(members.answering, group.cm)
  if (isLost) return { ok: false, reason: 'refused' }
  const held = toKeptFields(group)
  const merged = mergeVersions(mergeGroup, versions.map(toFields), held)
  const checked = await checkChosen(ask, listChosen(merged, held))
  return checked.ok ? ask(updateGroup({ ...merged, id: group.id })) : checked
}

/** Who gets calls now, and what callers hear now. */
const listChosen = (mine: FieldsToSend, held: FieldsToSend) => [
  ...findNew('employee', mine.m, held.m),
  ...findNew(mine.tmd?.startsWith('@') ? 'department' : 'employee', targetOf(mine), targetOf(held)),
  ...findNew('sound', soundsOf(mine), soundsOf(held)),
]

/** Nobody for an outside number. */
const targetOf = ({ tmd }: FieldsToSend) => [tmd?.replace(/^(@|#.*)/, '')]
const soundsOf = ({ vm, adv }: FieldsToSend) => [vm, adv.media, adv.cbmedia]
