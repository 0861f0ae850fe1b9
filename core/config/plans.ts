/** Versions of the exchange that the app tells apart. The exchange names them by these words, whatever the user's language. */
export const PLAN = { LIGHT: 'Лайт', PRO: 'Про', BUSINESS: 'Бизнес', INDIVIDUAL: 'Индивидуальная' } as const
