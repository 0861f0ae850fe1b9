import { switcherPartner } from '@/core/config/partner'
import { useAnswer } from '@/core/loading/useAnswer'
import { getInfoMoreSettings } from '@/core/requests/settings'

export interface CallerServices {
  callbackAvailable: boolean
  queuePosition: boolean
  /** Name of the company's version. */
  tariff: string
}

/** What the company can offer to callers who wait; nothing until the exchange has told. */
export function useCallerServices(): CallerServices | undefined {
  const { data } = useAnswer(getInfoMoreSettings())
  if (!data) return undefined
  const services = data.srv ?? []
  return {
    callbackAvailable:
      switcherPartner(false, false, true) || services.includes('effectivesale') || services.includes('sale'),
    queuePosition: services.includes('queue_position'),
    tariff: switcherPartner('', data.tariff ?? '', ''),
  }
}
