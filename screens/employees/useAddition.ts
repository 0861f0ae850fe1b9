import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import { askFirst, tell } from '@/core/messages'
import { canAddUser, type CanAddResult } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { ask } from '@/core/session/ask'
import { store, useAppSelector } from '@/core/store/store'
import { formatPhone } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'
import { currentTexts } from '@/texts/table'

const NO_LIMIT = -1

/** Leads to the form for a new employee, if the company's version allows one more than there are. */
export function useAddition() {
  const session = useAppSelector(state => state.login.ws)

  return async (count: number) => {
    if (!session) return
    const answer = await ask(session, canAddUser())
    const { limit, ...version } = (answer.ok && answer.data) || {}
    if (!limit || SceneRouter.currentScene !== 'accounts') return
    if (limit !== NO_LIMIT && limit <= count) void refuse(version)
  }
}

function refuse({ status, tariff = '' }: CanAddResult) {
  const texts = currentTexts
  const icon = { name: 'warning' } as const
  const limit = { icon, title: texts.ACCOUNT_LIMIT_TITLE, text: texts.ACCOUNT_LIMIT_1 + tariff + texts.ACCOUNT_LIMIT_2 }

  if (!isHarvik()) {
    analyticsEvent('cant_add_employee')
    return tell({ ...limit, text: texts.ACCOUNT_LIMIT })
  }
  if (status) analyticsEvent(status === 'changeVersion' ? 'limit_add_employee' : 'cant_add_employee')
  if (status === 'manager') return offerCall({ ...limit, text: texts.ACCOUNT_MANAGER_1 })
  if (status !== 'canBuy') return tell(limit)
  const text = texts.ACCOUNT_CAN_BUY_1 + tariff + texts.ACCOUNT_CAN_BUY_2
  return tell({ icon, title: texts.ACCOUNT_CAN_BUY_TITLE, text })
}

async function offerCall(words: Parameters<typeof tell>[0]) {
  const { telnum = '' } = store.getState().login.partnerInfo ?? {}
  const isWanted = await askFirst({ ...words, confirm: telnum, cancel: currentTexts.CLOSE })
  if (isWanted) void openLink(`tel:${formatPhone(telnum)}`)
}
