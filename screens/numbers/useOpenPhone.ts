import { getPartner } from '@/core/config/partner'
import type { TelnumSummary } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { nameNumber } from './routing/nameNumber'
import { useCheckPhone } from './routing/useCheckPhone'

/** Opens the card of a number, if the company still has it. */
export function useOpenPhone() {
  const checkPhone = useCheckPhone()

  return async (number: TelnumSummary) => {
    const { tn, abc, fabc, l } = number
    if (!(await checkPhone(tn))) return
    SceneRouter.open('phoneItem', {
      tn,
      ...nameNumber(number),
      abc: fabc ?? abc,
      isOwn: !l && getPartner() === 'duskvane',
    })
  }
}
