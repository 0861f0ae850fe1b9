import { analyticsEvent } from '@/core/analytics/events'
import { callPartner } from '@/core/company/callPartner'
import { switcherPartner } from '@/core/config/partner'
import { PLAN } from '@/core/config/plans'
import { tell } from '@/core/router/messages'
import { currentTexts, formatPhrase } from '@/texts/table'
import { buyIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'
import type { Icon } from '@/ui/icons/icons'

type Option = 'queue' | 'callback'

/** The mark of an option that the company doesn't have. */
export const blockedIcon = (theme: Theme): Icon | Icon[] =>
  switcherPartner<Icon | Icon[]>(buyIcon(theme), buyIcon(theme), {
    name: 'need_to_buy3',
    color: theme.effectiveSale.background,
  })

/** Says why an option can't be chosen, and how the company gets it. */
export function tellBlocked(option: Option, theme: Theme, tariff: string) {
  analyticsEvent('cant_choose_impatient', 'type', option)
  void tell({
    ...getBlockerTexts(theme, option === 'callback', tariff),
    action: tariff === PLAN.INDIVIDUAL ? callPartner() : undefined,
  })
}

export function getBlockerTexts({ effectiveSale }: Theme, isCallback: boolean, tariff: string) {
  const texts = currentTexts
  const rub = { name: 'avatar_big_rub' } as const
  const missing = isCallback ? texts.GROUP_CALLBACK_BLOCKER : texts.GROUP_QUEUE_BLOCKER
  return switcherPartner(
    { title: texts.GROUP_OPTION_BLOCKER_TITLE, text: join(missing, texts.GROUP_OPTION_BLOCKER), icon: rub },
    { ...getVersionTexts(isCallback, tariff), icon: rub },
    {
      title: texts.GROUP_OPTION_BLOCKER_TITLE,
      text: join(texts.GROUP_OPTION_BLOCKER_TEXT, texts.GROUP_OPTION_BLOCKER),
      icon: { name: 'need_to_buy3' as const, color: effectiveSale.background },
    },
  )
}

const join = (...paragraphs: string[]) => paragraphs.join('{br}')

/** The harvik family sells the options, by version. */
function getVersionTexts(isCallback: boolean, tariff: string) {
  const texts = currentTexts
  if (tariff === PLAN.INDIVIDUAL) {
    return { title: texts.GROUP_OPTION_BLOCKER_TITLE_INDIVIDUAL, text: texts.GROUP_OPTION_BLOCKER_TEXT_INDIVIDUAL }
  }
  // Callback is sold apart in all versions but the smallest, the place in the queue in one only.
  const isSoldApart = isCallback ? tariff !== PLAN.LIGHT : tariff === PLAN.PRO
  const apart = isCallback ? 'GROUP_OPTION_BLOCKER_TEXT_PRO' : 'GROUP_OPTION_BLOCKER_TEXT_THREE_PRO'
  const lacking = isCallback ? 'GROUP_OPTION_BLOCKER_TEXT_LIGHT' : 'GROUP_OPTION_BLOCKER_NUMBER_TEXT'
  return {
    title: texts.GROUP_OPTION_BLOCKER_TITLE_PAY,
    text: isSoldApart
      ? join(formatPhrase(apart, tariff), texts.GROUP_OPTION_BLOCKER_TEXT_TWO_PRO)
      : join(formatPhrase(lacking, tariff), texts.GROUP_OPTION_BLOCKER_TEXT_HELP),
  }
}
