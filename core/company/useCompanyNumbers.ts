import { useMemo } from 'react'
import { useAnswer } from '@/core/loading/useAnswer'
import { getCompanyTelnums, type CompanyTelnum } from '@/core/requests/history'
import { getSim } from '@/core/requests/sims'
import { useAppSelector } from '@/core/store/store'
import { readablePhone } from '@/core/utils/phones'

/** What calls can come through: the company's numbers and, where the operator has them, the SIM cards of its people. */
export function useCompanyNumbers() {
  const hasSims = useAppSelector(state => state.settings.partner) === 'duskvane'
  const telnums = useAnswer(getCompanyTelnums())
  const cards = useAnswer(hasSims && getSim())
  const isLoading = telnums.isLoading || (hasSims && cards.isLoading)

  const all = useMemo(() => {
    const numbers = telnums.data?.filter(({ name }) => name) ?? [] // calls can't come through any other
    const ofPeople = cards.data?.sims.filter(({ t, tn }) => typeof t === 'string' && tn) ?? []
    const sims = ofPeople.map(({ tn, ftn }): CompanyTelnum => ({ name: tn, formattedName: ftn || readablePhone(tn) }))
    return { numbers, sims }
  }, [telnums.data, cards.data])

  const reload = () => Promise.all([telnums.reload(), cards.reload()])
  return { ...all, data: isLoading ? undefined : telnums.data, failure: telnums.failure, isLoading, reload }
}
