import { useMemo } from 'react'
import { getGroups } from '@/core/requests/departments'
import { useAnswer } from '@/core/session/useAnswer'

/** The company's departments; none where its version has none. */
export function useDepartments() {
  const answer = useAnswer(getGroups())
  const groups = answer.data?.groups
  const departments = useMemo(
    () => (Array.isArray(groups) ? groups.map(({ id, n }) => ({ id, name: n })) : []),
    [groups],
  )
  return { ...answer, departments }
}
