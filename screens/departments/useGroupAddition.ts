import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { tellLimit } from '@/core/company/tellLimit'
import { isHarvik } from '@/core/config/partner'
import { learnAnswer } from '@/core/exchange/answers'
import { ask } from '@/core/exchange/ask'
import { beginCheck } from '@/core/loading/checkEntity'
import { canAddNewGroup, getGroups, listGroups } from '@/core/requests/departments'
import type { CanAddResult } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'

/** Leads to the form for a new department. Companies of the harvik family may have only so many. */
export function useGroupAddition() {
  const session = useAppSelector(state => state.login.ws)

  return async () => {
    report('click_add_group', ampEvents.SETTINGS_GROUP_NEW)
    if (!isHarvik()) return void SceneRouter.open('groupAdd')
    if (!session) return
    const { isStanding } = beginCheck() // who has tapped a department since wants that

    const [answer, known] = await Promise.all([ask(session, canAddNewGroup()), learnAnswer(session, getGroups())])
    const { limit, status, algorithms, ...version } = (answer.ok && answer.data) || {}
    const count = listGroups(known).length
    if (!limit || !isStanding() || SceneRouter.currentScene !== 'groups') return
    if (limit > count) SceneRouter.open('groupAdd', { algorithms, isManager: status === 'manager' })
    else refuse({ ...version, status })
  }
}

function refuse({ status, tariff = '' }: CanAddResult) {
  const texts = currentTexts
  analyticsEvent(status === 'canBuy' ? 'cant_add_group' : 'limit_add_group')
  tellLimit(status, {
    limit: { title: texts.GROUPS_LIMIT_TITLE, text: texts.GROUPS_LIMIT_1 + tariff + texts.GROUPS_LIMIT_2 },
    canBuy: { title: texts.GROUPS_CAN_BUY_TITLE, text: texts.GROUPS_CAN_BUY_1 + tariff + texts.GROUPS_CAN_BUY_2 },
    manager: texts.GROUPS_MANAGER_1,
  })
}
