import { useEffect, useReducer, useState } from 'react'
import { getNamedFilters } from '@/core/requests/history'
import { ask } from '@/core/session/ask'
import { useAppSelector } from '@/core/store/store'
import type { NumberList } from './numberLists'

/** The company's saved lists, as they are now: other people change them too. */
export function useNumberLists() {
  const session = useAppSelector(state => state.login.ws)
  const [lists, setLists] = useState<NumberList[]>([])
  const [attempt, reload] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    if (!session) return
    let isWanted = true
    void ask(session, getNamedFilters()).then(answer => {
      if (!isWanted || !answer.ok) return
      setLists(Object.entries(answer.data ?? {}).map(([id, { name, items }]) => ({ id, name, numbers: items })))
    })
    return () => {
      isWanted = false
    }
  }, [session, attempt])

  return { lists, reload }
}
