import { startTransition, useMemo, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { blackListChanges, changeBlackList, readBlackList, type BlackList } from '@/core/company/changeBlackList'
import { isSame } from '@/core/form/merge'
import { useUnsaved } from '@/core/form/unsaved'
import { useVersions } from '@/core/form/useVersions'
import { useSnapshot } from '@/core/loading/useLoad'
import { useSave } from '@/core/loading/useSave'
import { getBlackList, type BlackListEntries } from '@/core/requests/history'
import { useScene } from '@/core/router/scene'
import { countCalls, countOne, digitsOf, type Calls } from './countCalls'

export interface BlackEntry extends Calls {
  /** A number, or the beginning of numbers with "*" behind it. */
  key: string
  reason: string
}

const NOBODY = readBlackList({})

/** The black list as it was loaded, and what the user makes of it until he saves. */
export function useBlackListEditor() {
  const scene = useScene()
  const { save, isSaving } = useSave()
  const loaded = useSnapshot(async ask => {
    const answer = await ask(getBlackList())
    if (!answer.ok) return answer
    const opened = readBlackList(answer.data)
    const numbers = answer.data.callsCounts?.bl ?? []
    return { ok: true, data: { opened, numbers, counts: await countCalls(opened.telnums, numbers) } }
  })
  const { data } = loaded
  const opened = data?.opened ?? NOBODY

  const [edited, edit] = useState<Partial<BlackList>>({})
  const { settings = opened.settings, telnums = opened.telnums } = edited
  const entries = useMemo(() => (data ? listEntries(telnums, data.counts) : []), [data, telnums])
  const { versions, hasSent, keepSent } = useVersions(opened, { settings, telnums })
  const isChanged = hasSent || !isSame(settings, opened.settings) || !haveSameEntries(telnums, opened.telnums)
  useUnsaved(isChanged)

  const editTelnums = (change: (telnums: BlackListEntries) => BlackListEntries) =>
    edit(now => ({ ...now, telnums: change(now.telnums ?? opened.telnums) }))

  function add(key: string, reason: string) {
    report('bl_add_num_confirm', ampEvents.BLACK_LIST_ADD_NUMBER_CONFIRM)
    data?.counts.set(digitsOf(key), countOne(key, data.numbers))
    // The form closes first: the long list is drawn anew after that.
    startTransition(() => editTelnums(now => ({ ...now, [key]: reason })))
  }

  function remove(key: string) {
    if (isSaving) return // the screen closes once that has been done
    report('bl_delete_num', ampEvents.BLACK_LIST_DELETE_NUMBER)
    editTelnums(({ [key]: _removed, ...others }) => others)
  }

  async function submit() {
    const answer = await save(
      ask => {
        report('bl_save', ampEvents.BLACK_LIST_SAVE)
        return changeBlackList(ask, versions)
      },
      { changes: blackListChanges, request: 'setblacklist', tellsAnywhere: true, onLost: keepSent },
    )
    if (answer?.ok) scene.close()
  }

  return {
    loaded,
    telnums,
    entries,
    blocksAnonyms: !!settings.blockAnonyms,
    setAnonyms: (blockAnonyms: boolean) => edit(now => ({ ...now, settings: { ...opened.settings, blockAnonyms } })),
    add,
    remove,
    isChanged,
    isSaving,
    submit: () => void submit(),
  }
}

/** In any order. */
const haveSameEntries = (one: BlackListEntries, other: BlackListEntries) =>
  Object.keys({ ...one, ...other }).every(key => one[key] === other[key])

/** Those who called most come first. */
const listEntries = (telnums: BlackListEntries, counts: Map<string, Calls>): BlackEntry[] =>
  Object.entries(telnums)
    .map(([key, reason]) => ({ key, reason, ...(counts.get(digitsOf(key)) ?? { week: 0, year: 0 }) }))
    .sort((one, other) => other.year - one.year)
