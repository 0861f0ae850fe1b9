import { useMemo } from 'react'
import { useAnswer } from '@/core/loading/useAnswer'
import { getCompanyTelnums, type CompanyTelnum } from '@/core/requests/history'
import { readablePhone } from '@/core/utils/phones'

/**
 * How people read one of the company's numbers, and the name that the company gave it, each by the number's digits.
 * Thousands of numbers are put in order when the first one is asked for.
 */
export function useNumberNames(isWanted = true) {
  const { data } = useAnswer(isWanted && getCompanyTelnums(), { isLasting: true })

  return useMemo(() => {
    let numbers: Map<string, CompanyTelnum> | undefined
    const find = (digits: string) => (numbers ??= new Map(data?.map(one => [one.name, one]))).get(digits)
    return {
      readNumber: (digits: string) => find(digits)?.formattedName || readablePhone(digits),
      ownNameOf: (digits: string) => find(digits)?.tnn,
    }
  }, [data])
}
