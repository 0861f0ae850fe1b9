import { analyticsEvent } from '@/core/analytics/events'
import { tellLimit } from '@/core/company/tellLimit'
import { isHarvik } from '@/core/config/partner'
import { ask } from '@/core/exchange/ask'
import { offerRetry } from '@/core/loading/offerRetry'
import { canAddUser, type CanAddResult } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'

const NO_LIMIT = -1

/** Leads to the form for a new employee, if the company's version allows one more than there are. */
export function useAddition() {
  const session = useAppSelector(state => state.login.ws)
  const { id: scene } = useScene()

  return async function add(count: number): Promise<void> {
    if (!session) return
    const answer = await ask(session, canAddUser())
    if (!answer.ok && answer.reason !== 'refused') {
      if (await offerRetry(answer, { request: 'canadduser', scene })) await add(count)
      return
    }
    const { limit, ...version } = (answer.ok && answer.data) || {}
    if (!limit || SceneRouter.currentScene !== 'accounts') return
    if (limit !== NO_LIMIT && limit <= count) void refuse(version)
    else SceneRouter.open('accountAdd')
  }
}

function refuse({ status, tariff = '' }: CanAddResult) {
  const texts = currentTexts
  if (!isHarvik()) {
    analyticsEvent('cant_add_employee')
    return tell({
      title: texts.ACCOUNT_LIMIT_TITLE,
      text: texts.ACCOUNT_LIMIT,
      icon: { name: 'warning' },
      close: texts.CARD_CLOSE,
    })
  }
  if (status) analyticsEvent(status === 'changeVersion' ? 'limit_add_employee' : 'cant_add_employee')
  tellLimit(status, {
    limit: { title: texts.ACCOUNT_LIMIT_TITLE, text: texts.ACCOUNT_LIMIT_1 + tariff + texts.ACCOUNT_LIMIT_2 },
    canBuy: { title: texts.ACCOUNT_CAN_BUY_TITLE, text: texts.ACCOUNT_CAN_BUY_1 + tariff + texts.ACCOUNT_CAN_BUY_2 },
    manager: texts.ACCOUNT_MANAGER_1,
  })
}
