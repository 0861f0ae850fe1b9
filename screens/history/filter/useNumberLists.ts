import { useMemo } from 'react'
import { useAnswer } from '@/core/loading/useAnswer'
import { getNamedFilters } from '@/core/requests/history'
import { readLists, type NumberList } from './numberLists'

/** The company's saved lists, as they are now: other people change them too. */
export function useNumberLists(): readonly NumberList[] {
  const { data } = useAnswer(getNamedFilters())
  return useMemo(() => readLists(data ?? {}), [data])
}
