import { useMemo } from 'react'
import { useAnswer } from '@/core/loading/useAnswer'
import { getGroups, listGroups } from '@/core/requests/departments'

/** The company's departments; none where its version has none. */
export function useDepartments() {
  const answer = useAnswer(getGroups())
  const { data } = answer
  const departments = useMemo(() => listGroups(data).map(({ id, n }) => ({ id, name: n })), [data])
  return { ...answer, departments }
}
