import type { Charge } from '@/core/requests/finance'
import { tarifDateFormat, toDomainTime } from '@/core/utils/dates'
import { priceFormat } from '@/core/utils/format'
import { currentTexts, formatPhrase } from '@/texts/table'

/** How the exchange names an instant payment, whatever the user's language. */
export const CHANGED_CONDITIONS = 'ВАТС. Изменение условий'

/** What a charge was for and, when it failed, why. */
export function formatHistory(charge: Partial<Charge>, tzo?: number): string {
  const comment = charge.long_comment && charge.long_comment.replace(/\.?$/, '.')
  return [comment, explainFailure(charge, tzo)].filter(Boolean).join(' ')
}

function explainFailure({ fail, timestamp, comment, service, kind, amount = 0 }: Partial<Charge>, tzo?: number) {
  if (!fail || !timestamp) return ''

  if (comment === CHANGED_CONDITIONS) {
    const price = `${priceFormat(String(amount / 100))}${currentTexts.R}`
    const text = currentTexts.DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED
    return amount > 0 ? text.replace('{1}', price) : ''
  }
  if (service === 'seat' || kind !== 'purchase') {
    const date = tarifDateFormat(toDomainTime(timestamp, tzo))
    return `${formatPhrase('DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_PAYMENT_FAILED', date)}.`
  }
  return [
    currentTexts.DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_NOT_ENOUGH_FUNDS,
    currentTexts.DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_OPTION_NOT_ENABLED,
  ].join(' ')
}
