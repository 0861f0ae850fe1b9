import { useMemo } from 'react'
import { getCompanyTelnums } from '@/core/requests/history'
import { useAnswer } from '@/core/session/useAnswer'
import { listOf } from '@/core/utils/collections'
import { readablePhone } from '@/core/utils/phones'

/** How people read the company's numbers, and the names that the company gave them, each by the number's digits. */
export function useNumberNames(isWanted = true) {
  const { data } = useAnswer(isWanted && getCompanyTelnums(), { isLasting: true })

  return useMemo(() => {
    const numbers = listOf(data)
    return {
      formatted: Object.fromEntries(
        numbers.map(({ name, formattedName }) => [name, formattedName || readablePhone(name)]),
      ),
      ownNames: Object.fromEntries(numbers.map(({ name, tnn }) => [name, tnn])),
    }
  }, [data])
}
