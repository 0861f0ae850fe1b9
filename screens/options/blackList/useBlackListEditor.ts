import { startTransition, useMemo, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { blackListChanges, changeBlackList } from '@/core/company/changeBlackList'
import { useUnsaved } from '@/core/form/unsaved'
import { getBlackList, type BlackListEntries } from '@/core/requests/history'
import { useScene } from '@/core/router/scene'
import { useSnapshot } from '@/core/session/useLoad'
import { useSave } from '@/core/session/useSave'
import { countCalls, countOne, digitsOf, type Calls } from './countCalls'

export interface BlackEntry extends Calls {
  /** A number, or the beginning of numbers with "*" behind it. */
  key: string
  reason: string
}

const NOBODY: BlackListEntries = {}

/** The black list as it was loaded, and what the user makes of it until he saves. */
export function useBlackListEditor() {
  const scene = useScene()
  const { save, isSaving } = useSave()
  const loaded = useSnapshot(async ask => {
    const answer = await ask(getBlackList())
    if (!answer.ok) return answer
    const telnums: BlackListEntries = { ...answer.data.telnums }
    const numbers = answer.data.callsCounts?.bl ?? []
    const blocksAnonyms = !!answer.data.settings?.blockAnonyms
    return { ok: true, data: { telnums, numbers, blocksAnonyms, counts: await countCalls(telnums, numbers) } }
  })
  const { data } = loaded

  const [editedTelnums, setTelnums] = useState<BlackListEntries>()
  const [editedAnonyms, setAnonyms] = useState<boolean>()
  const telnums = editedTelnums ?? data?.telnums ?? NOBODY
  const entries = useMemo(() => (data ? listEntries(telnums, data.counts) : []), [data, telnums])
  const blocksAnonyms = editedAnonyms ?? data?.blocksAnonyms ?? false
  const changes = data ? findChanges(data.telnums, telnums) : []
  const isChanged = changes.length > 0 || blocksAnonyms !== (data?.blocksAnonyms ?? false)
  useUnsaved(isChanged)

  function add(key: string, reason: string) {
    report('bl_add_num_confirm', ampEvents.BLACK_LIST_ADD_NUMBER_CONFIRM)
    if (!data) return
    data.counts.set(digitsOf(key), countOne(key, data.numbers))
    // The form closes first: the long list is drawn anew after that.
    startTransition(() => setTelnums(now => ({ ...(now ?? data.telnums), [key]: reason })))
  }

  function remove(key: string) {
    if (isSaving) return // the screen closes once that has been done
    report('bl_delete_num', ampEvents.BLACK_LIST_DELETE_NUMBER)
    setTelnums(now => without(now ?? data?.telnums ?? NOBODY, key))
  }

  async function submit() {
    const answer = await save(
      ask => {
        report('bl_save', ampEvents.BLACK_LIST_SAVE)
        return changeBlackList(ask, list => ({
          settings: { ...list.settings, ...(editedAnonyms !== undefined && { blockAnonyms: editedAnonyms }) },
          telnums: changes.reduce(applyChange, list.telnums),
        }))
      },
      { changes: blackListChanges, request: 'setblacklist' },
    )
    if (answer?.ok) scene.close()
  }

  return {
    loaded,
    telnums,
    entries,
    blocksAnonyms,
    setAnonyms,
    add,
    remove,
    isChanged,
    isSaving,
    submit: () => void submit(),
  }
}

/** No reason at all stands for an entry that has been taken off. */
type Change = readonly [key: string, reason: string | undefined]

function findChanges(old: BlackListEntries, now: BlackListEntries): Change[] {
  const keys = Object.keys({ ...old, ...now })
  return keys.filter(key => old[key] !== now[key]).map(key => [key, now[key]])
}

const applyChange = (list: BlackListEntries, [key, reason]: Change) =>
  reason === undefined ? without(list, key) : { ...list, [key]: reason }

const without = (list: BlackListEntries, key: string) =>
  Object.fromEntries(Object.entries(list).filter(([other]) => other !== key))

/** Those who called most come first. */
const listEntries = (telnums: BlackListEntries, counts: Map<string, Calls>): BlackEntry[] =>
  Object.entries(telnums)
    .map(([key, reason]) => ({ key, reason, ...(counts.get(digitsOf(key)) ?? { week: 0, year: 0 }) }))
    .sort((one, other) => other.year - one.year)
