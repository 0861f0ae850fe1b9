import { useMemo } from 'react'
import { getCompanyTelnums } from '@/core/requests/history'
import { maskCustomPhone } from '@/core/utils/phones'
import { useCompanyFact } from './companyFacts'

/** How people read the company's numbers, and the names that the company gave them, each by the number's digits. */
export function useNumberNames(isWanted = true) {
  const telnums = useCompanyFact(getCompanyTelnums, isWanted)

  return useMemo(() => {
    const numbers = Array.isArray(telnums) ? telnums : []
    return {
      formatted: Object.fromEntries(
        numbers.map(({ name, formattedName }) => [name, formattedName || maskCustomPhone(name)]),
      ),
      ownNames: Object.fromEntries(numbers.map(({ name, tnn }) => [name, tnn])),
    }
  }, [telnums])
}
