import { useState } from 'react'
import { useUnsaved } from '@/core/form/unsaved'
import { addNamedFilter, deleteNamedFilter, editNamedFilter } from '@/core/requests/history'
import { tell } from '@/core/messages'
import { useBack, useScene } from '@/core/router/scene'
import type { Command } from '@/core/session/types'
import { useSave } from '@/core/session/useSave'
import { currentTexts } from '@/texts/table'
import type { NamedFiltersCreateProps } from './NamedFiltersCreate'
import { checkErrorListName, checkErrorListNumbers, toggleNumber, type NumberList } from './numberLists'

/** A list while it is being changed, and the ways to save or delete it. */
export function useListEditor({ lists, list, onDone, ...reports }: NamedFiltersCreateProps) {
  const scene = useScene()
  const [name, setName] = useState(list.name)
  const [chosen, setChosen] = useState(list.numbers)
  const [isNameRefused, setNameRefused] = useState(false)
  const { save, isSaving: isWriting } = useSave()
  const { id } = list
  useUnsaved(name !== list.name || chosen !== list.numbers)
  const oldName = id ? list.name : undefined
  const nameError = checkErrorListName(lists, name, oldName)

  useBack(() => {
    if (!isWriting) reports.onListLeave?.(oldName)
    return isWriting
  })

  /** Until the exchange has done it the editor stays as it is. */
  async function write(command: Command, after?: NumberList) {
    const answer = await save(command, { changes: ['getnamedfilters'] })
    if (!answer?.ok) return
    scene.close()
    onDone({ before: id ? list : undefined, after })
  }

  function submit() {
    if (nameError) return setNameRefused(true)
    const numbersError = checkErrorListNumbers(lists, chosen, oldName)
    if (numbersError) return void refuseNumbers(numbersError)

    const next = { name, numbers: chosen }
    void write(id ? editNamedFilter({ ...next, id }) : addNamedFilter(next), { ...next, id })
    reports.onListSave?.(oldName)
  }

  function remove() {
    if (id) void write(deleteNamedFilter({ id }))
    reports.onListDelete?.()
  }

  function rename(next: string) {
    setName(next)
    setNameRefused(false)
  }

  return {
    name,
    rename,
    nameError: isNameRefused ? nameError : '',
    chosen,
    toggle: (number: string) => !isWriting && setChosen(toggleNumber(chosen, number)),
    isWriting,
    save: submit,
    remove,
    cancelLog: () => reports.onListCancel?.(oldName),
  }
}

const refuseNumbers = (text: string) =>
  tell({
    icon: { name: 'warning' },
    title: currentTexts.LISTS_VIA_NUMBER_CANT_SAVE,
    text,
    close: currentTexts.CARD_CLOSE,
  })
