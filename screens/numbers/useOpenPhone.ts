import { getPartner } from '@/core/config/partner'
import type { TelnumSummary } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useCheckPhone } from './useCheckPhone'

/** Opens the card of a number, if the company still has it. */
export function useOpenPhone() {
  const checkPhone = useCheckPhone()

  return async ({ tn, tnn, ftn, abc, fabc, l }: TelnumSummary) => {
    if (!(await checkPhone(tn))) return
    SceneRouter.open('phoneItem', {
      tn,
      title: tnn || ftn,
      subtitle: tnn ? ftn : undefined,
      abc: fabc ?? abc,
      isOwn: !l && getPartner() === 'duskvane',
    })
  }
}
