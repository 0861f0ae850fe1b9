import { useState } from 'react'
import type { Work } from '@/core/exchange/types'
import { useUnsaved } from '@/core/form/unsaved'
import { useVersions } from '@/core/form/useVersions'
import { useSave } from '@/core/loading/useSave'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { useBack, useScene } from '@/core/router/scene'
import { toggleEntry } from '@/core/utils/collections'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import type { NamedFiltersCreateProps } from './NamedFiltersCreate'
import { checkErrorListName, checkErrorListNumbers, type NumberList } from './numberLists'
import { deleteList, goneList, saveList } from './saveList'

/** A list while it is being changed, and the ways to save or delete it. */
export function useListEditor({ lists, list, onDone, ...reports }: NamedFiltersCreateProps) {
  const scene = useScene()
  const [name, setName] = useState(list.name)
  const [chosen, setChosen] = useState(list.numbers)
  const [isNameRefused, setNameRefused] = useState(false)
  const { save, isSaving: isWriting } = useSave()
  const { id } = list
  const { versions, hasSent, keepSent } = useVersions(list, { id, name, numbers: chosen })
  useUnsaved(hasSent || name !== list.name || chosen !== list.numbers)
  const oldName = id ? list.name : undefined
  const nameError = checkErrorListName(lists, name, oldName)

  useBack(() => {
    if (!isWriting) reports.onListLeave?.(oldName)
    return isWriting
  })

  /** Until the exchange has done it the editor stays as it is. One whose list has gone leads back, too. */
  async function write(work: Work<NumberList | undefined>, notice: TextKey) {
    const answer = await save(work, { changes: ['getnamedfilters'], onLost: keepSent })
    if (!answer || !(answer.ok || answer === goneList)) return
    scene.close()
    onDone({ before: id ? list : undefined, after: answer.ok ? answer.data : undefined })
    if (answer.ok) SceneRouter.open('blackBox', { text: currentTexts[notice], iconName: 'success' })
  }

  function submit() {
    if (nameError) return setNameRefused(true)
    const numbersError = checkErrorListNumbers(lists, chosen, oldName)
    if (numbersError) return void refuseNumbers(numbersError)

    void write(ask => saveList(ask, versions), id ? 'LISTS_VIA_NUMBER_LIST_SAVE' : 'LISTS_VIA_NUMBER_LIST_CREATE')
    reports.onListSave?.(oldName)
  }

  function remove() {
    if (id) void write(ask => deleteList(ask, id), 'LISTS_VIA_NUMBER_LIST_DELETE')
    reports.onListDelete?.()
  }

  function rename(next: string) {
    setName(next)
    setNameRefused(false)
  }

  return {
    name,
    rename,
    nameError: isNameRefused && nameError ? currentTexts[nameError] : '',
    chosen,
    toggle: (number: string) => !isWriting && setChosen(toggleEntry(chosen, number)),
    isWriting,
    save: submit,
    remove,
    cancelLog: () => reports.onListCancel?.(oldName),
  }
}

const refuseNumbers = (text: TextKey) =>
  tell({
    icon: { name: 'warning' },
    title: currentTexts.LISTS_VIA_NUMBER_CANT_SAVE,
    text: currentTexts[text],
    close: currentTexts.CARD_CLOSE,
  })
