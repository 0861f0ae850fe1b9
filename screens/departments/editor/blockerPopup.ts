import { analyticsEvent } from '@/core/analytics/events'
import { callPartner } from '@/core/company/callPartner'
import { tell } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'

type Blocked = 'ALL' | 'EVENLY' | 'EFFECTIVE_SALE'

/** Says what the company's version lacks. A company with a manager of its own is to call him. */
export function blockerPopup(kind: Blocked, isManager: boolean) {
  const texts = currentTexts
  const key = `GROUPS_OPTION_${kind}` as const
  const isDistribution = kind !== 'EFFECTIVE_SALE'
  if (isDistribution) analyticsEvent('cant_choose_distr', 'type', kind.toLowerCase())

  const words = isManager
    ? {
        title: texts[`${key}_TITLE_MANAGER`],
        text: [texts[`${key}_MANAGER`], isDistribution && texts.GROUPS_OPTION_MANAGER].filter(Boolean).join('{br}'),
      }
    : { title: texts[`${key}_TITLE`], text: texts[key] }
  void tell({ ...words, icon: { name: 'warning' }, action: isManager ? callPartner() : undefined })
}
