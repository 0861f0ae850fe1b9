import { checkChosen, findNew } from '@/core/company/checkChosen'
import type { Answer, Ask } from '@/core/exchange/types'
import { isMissing } from '@/core/form/merge'
import { unknownObject } from '@/core/loading/checkEntity'
import { createOnce, firstTry } from '@/core/loading/createOnce'
import { addGroup, getGroupInfo, getGroups, listGroups, updateGroup } from '@/core/requests/departments'
import { toFields, toKeptFields, type FieldsToSend, type GroupValues } from './groupValues'
import { mergeGroup } from './mergeGroup'

/** Makes a new department. `opened` is what the form began with. */
export function createGroup(values: GroupValues, opened: GroupValues) {
  const fields = toFields(values)
  const tried = firstTry(values, opened, fields.n, fields.ext)
  return createOnce(
    ask => findGroups(ask, fields),
    async ask => {
      const checked = await checkChosen(ask, listChosen(fields, toFields(opened)))
      return checked.ok ? ask(addGroup(fields)) : checked
    },
    tried,
    (ask, id) => changeGroup(values, tried, id)(ask),
  )
}

/** Ids of the departments that have this name and this number. */
async function findGroups(ask: Ask, { n, ext }: FieldsToSend): Promise<Answer<readonly string[]>> {
  const groups = await ask(getGroups())
  if (!groups.ok) return groups
  const namesakes = listGroups(groups.data).filter(group => group.n === n)
  const answers = await Promise.all(namesakes.map(({ id }) => ask(getGroupInfo(id))))
  const found = answers.flatMap(answer => (answer.ok && answer.data.group?.ext === ext ? answer.data.group.id : []))
  return { ok: true, data: found }
}

/**
 * Lays the user's changes over what the department is by now. The exchange doesn't tell the id of a new one: what was
 * made from this very form has to be found.
 */
export const changeGroup =
  (values: GroupValues, opened: GroupValues, id?: string) =>
  async (ask: Ask): Promise<Answer<unknown>> => {
    const [mine, before] = [toFields(values), toFields(opened)]
    const found = id ? ({ ok: true, data: [id] } as const) : await findGroups(ask, before)
    if (!found.ok) return found
    const newest = await ask(getGroupInfo(found.data[0] ?? ''))
    if (!newest.ok) return newest
    const { group } = newest.data
    if (!group) return unknownObject
    if (isMissing(opened.members.others, group.m) || isMissing(before.cm, group.cm))
      return { ok: false, reason: 'refused' }
    const checked = await checkChosen(ask, listChosen(mine, before))
    if (!checked.ok) return checked
    return ask(updateGroup({ ...mergeGroup(mine, before, toKeptFields(group)), id: group.id }))
  }

/** Who gets calls now, and what callers hear now. */
const listChosen = (mine: FieldsToSend, opened: FieldsToSend) => [
  ...findNew('employee', mine.m, opened.m),
  ...findNew(mine.tmd?.startsWith('@') ? 'department' : 'employee', targetOf(mine), targetOf(opened)),
  ...findNew('sound', soundsOf(mine), soundsOf(opened)),
]

/** Nobody for an outside number. */
const targetOf = ({ tmd }: FieldsToSend) => [tmd?.replace(/^(@|#.*)/, '')]
const soundsOf = ({ vm, adv }: FieldsToSend) => [vm, adv.media, adv.cbmedia]
