import { useMemo } from 'react'
import { getCompanyTelnums, type CompanyTelnum } from '@/core/requests/history'
import { getSim } from '@/core/requests/sims'
import { useAppSelector } from '@/core/store/store'
import { maskCustomPhone } from '@/core/utils/phones'
import { useCompanyFact } from '../companyFacts'

/** What calls can come through: the company's numbers and, where the operator has them, the SIM cards of its people. */
export function useCompanyNumbers() {
  const hasSims = useAppSelector(state => state.settings.partner) === 'duskvane'
  const telnums = useCompanyFact(getCompanyTelnums)
  const cards = useCompanyFact(getSim, hasSims)

  return useMemo(() => {
    const numbers = Array.isArray(telnums) ? telnums : []
    const ofPeople = cards?.sims?.filter(({ t }) => typeof t === 'string') ?? []
    const sims = ofPeople.map(({ tn, ftn }): CompanyTelnum => ({ name: tn, formattedName: ftn || maskCustomPhone(tn) }))
    return { numbers, sims }
  }, [telnums, cards])
}
