import { useState } from 'react'
import { addNamedFilter, deleteNamedFilter, editNamedFilter } from '@/core/requests/history'
import { tell } from '@/core/messages'
import { useBack, useScene } from '@/core/router/scene'
import { ask } from '@/core/session/ask'
import type { Command } from '@/core/session/types'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import type { NamedFiltersCreateProps } from './NamedFiltersCreate'
import { checkErrorListName, checkErrorListNumbers, toggleNumber, type NumberList } from './numberLists'

/** A list while it is being changed, and the ways to save or delete it. */
export function useListEditor({ lists, list, onDone, ...reports }: NamedFiltersCreateProps) {
  const session = useAppSelector(state => state.login.ws)
  const scene = useScene()
  const [name, setName] = useState(list.name)
  const [chosen, setChosen] = useState(list.numbers)
  const [isNameRefused, setNameRefused] = useState(false)
  const [isWriting, setWriting] = useState(false)
  const { id } = list
  const oldName = id ? list.name : undefined
  const nameError = checkErrorListName(lists, name, oldName)

  useBack(() => {
    if (!isWriting) reports.onListLeave?.(oldName)
    return isWriting
  })

  /** When the exchange doesn't do it, the editor stays as it is: the user can press again. */
  async function write(command: Command, after?: NumberList) {
    if (!session) return
    setWriting(true)
    const { ok } = await ask(session, command)
    setWriting(false)
    if (!ok) return
    scene.close()
    onDone({ before: id ? list : undefined, after })
  }

  function save() {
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
    save,
    remove,
    cancelLog: () => reports.onListCancel?.(oldName),
  }
}

const refuseNumbers = (text: string) =>
  tell({ icon: { name: 'warning' }, title: currentTexts.LISTS_VIA_NUMBER_CANT_SAVE, text }, currentTexts.CARD_CLOSE)
