import { useMemo } from 'react'
import { useSnapshot } from '@/core/loading/useLoad'
import { getPhoneGroups } from '@/core/requests/departments'
import { listObjectToArray } from '@/core/utils/collections'

/** The company's departments in the order of their names. */
export function useDepartmentNames() {
  const loaded = useSnapshot(getPhoneGroups())
  const groups = loaded.data?.groups
  const data = useMemo(() => groups && listObjectToArray(groups), [groups])
  return { ...loaded, data }
}
