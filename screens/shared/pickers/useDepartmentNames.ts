import { useMemo } from 'react'
import { getPhoneGroups } from '@/core/requests/departments'
import { useSnapshot } from '@/core/session/useLoad'
import { listObjectToArray } from '@/core/utils/collections'

/** The company's departments in the order of their names. */
export function useDepartmentNames() {
  const loaded = useSnapshot(getPhoneGroups())
  const groups = loaded.data?.groups
  const data = useMemo(() => groups && listObjectToArray(groups), [groups])
  return { ...loaded, data }
}
