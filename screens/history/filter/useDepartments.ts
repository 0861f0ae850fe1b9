import { useMemo } from 'react'
import { getGroups } from '@/core/requests/departments'
import { useCompanyFact } from '../companyFacts'

/** The company's departments; none where its version has none. */
export function useDepartments(isWanted = true) {
  const groups = useCompanyFact(getGroups, isWanted)?.groups
  return useMemo(() => (Array.isArray(groups) ? groups.map(({ id, n }) => ({ id, name: n })) : []), [groups])
}
