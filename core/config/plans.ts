import { getPartner, isHarvik } from './partner'

/** Versions of the exchange that the app tells apart. The exchange names them by these words, whatever the user's language. */
export const PLAN = { LIGHT: 'Лайт', PRO: 'Про', BUSINESS: 'Бизнес', INDIVIDUAL: 'Индивидуальная' } as const

/** Whether the text that says how to get an option ends with "by phone": the number has to follow. */
export const isOptionGotByPhone = (plan: string | undefined) =>
  getPartner() === 'pomira' || (isHarvik() && plan === PLAN.INDIVIDUAL)
