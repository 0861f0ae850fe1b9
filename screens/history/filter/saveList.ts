import { refuseWith } from '@/core/company/checkChosen'
import type { Answer, Ask } from '@/core/exchange/types'
import { byEntry, byField, mergeVersions, type Versions } from '@/core/form/merge'
import { deleteOnce } from '@/core/loading/deleteOnce'
import { addNamedFilter, deleteNamedFilter, editNamedFilter, getNamedFilters } from '@/core/requests/history'
import { checkErrorListName, checkErrorListNumbers, hasNumbers, readLists, type NumberList } from './numberLists'

export const mergeNumberList = byField<NumberList>({ parts: { numbers: byEntry(String) } })

/** Somebody else has deleted the list that was to be saved. */
export const goneList = refuseWith('LISTS_VIA_NUMBER_LIST_DELETE')

/** Answers the list as it has been saved: somebody else may have changed it, too. */
export async function saveList(ask: Ask, versions: Versions<NumberList>): Promise<Answer<NumberList>> {
  const [opened, ...sent] = versions
  const answer = await ask(getNamedFilters(opened.id))
  if (!answer.ok) return answer
  const lists = readLists(answer.data)
  /** A new list may be there already: the answer to an earlier try was lost. */
  const isMade = (list: NumberList) => sent.some(({ name, numbers }) => name === list.name && hasNumbers(list, numbers))
  const newest = lists.find(list => (opened.id ? list.id === opened.id : isMade(list)))
  if (opened.id && !newest) return goneList

  const list = mergeVersions(mergeNumberList, versions, newest ?? opened)
  const fault =
    checkErrorListName(lists, list.name, newest?.name) ?? checkErrorListNumbers(lists, list.numbers, newest?.name)
  if (fault) return refuseWith(fault)
  const saved = await ask(list.id ? editNamedFilter({ ...list, id: list.id }) : addNamedFilter(list))
  return saved.ok ? { ok: true, data: list } : saved
}

export async function deleteList(ask: Ask, id: string): Promise<Answer<undefined>> {
  const answer = await deleteOnce(ask, deleteNamedFilter({ id }), getNamedFilters(id), lists => id in lists)
  return answer.ok ? { ok: true, data: undefined } : answer
}
