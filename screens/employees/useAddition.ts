import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import { canAddUser, type CanAddResult } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { ask } from '@/core/session/ask'
import { store, useAppSelector } from '@/core/store/store'
import { formatPhone } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'
import { currentTexts } from '@/texts/table'
import type { PopupProps } from '@/ui/popups/types'

const NO_LIMIT = -1

/** Leads to the form for a new employee, if the company's version allows one more than there are. */
export function useAddition() {
  const session = useAppSelector(state => state.login.ws)

  return async (count: number) => {
    if (!session) return
    const answer = await ask(session, canAddUser())
    const { limit, algorithms, ...version } = (answer.ok && answer.data) || {}
    if (!limit || SceneRouter.currentScene !== 'accounts') return
    if (limit !== NO_LIMIT && limit <= count) refuse(version)
    else SceneRouter.open('accountAdd', { algorithms })
  }
}

function refuse({ status, tariff = '' }: CanAddResult) {
  const texts = currentTexts
  const limit = { title: texts.ACCOUNT_LIMIT_TITLE, text: texts.ACCOUNT_LIMIT_1 + tariff + texts.ACCOUNT_LIMIT_2 }

  if (!isHarvik()) {
    analyticsEvent('cant_add_employee')
    return tell({ ...limit, text: texts.ACCOUNT_LIMIT }, { cancelText: texts.CARD_CLOSE })
  }
  if (status) analyticsEvent(status === 'changeVersion' ? 'limit_add_employee' : 'cant_add_employee')
  if (status === 'manager') return tell({ ...limit, text: texts.ACCOUNT_MANAGER_1 }, { secondAction: callPartner() })
  if (status !== 'canBuy') return tell(limit)
  tell({
    title: texts.ACCOUNT_CAN_BUY_TITLE,
    text: texts.ACCOUNT_CAN_BUY_1 + tariff + texts.ACCOUNT_CAN_BUY_2,
  })
}

const tell = (info: { title: string; text: string }, rest?: PopupProps) =>
  SceneRouter.open('popup', {
    firstAction: { info: { ...info, icon: { name: 'warning' } }, style: { textAlign: 'center' } },
    ...rest,
  })

function callPartner() {
  const { telnum = '' } = store.getState().login.partnerInfo ?? {}
  return { title: telnum, method: () => void openLink(`tel:${formatPhone(telnum)}`) }
}
