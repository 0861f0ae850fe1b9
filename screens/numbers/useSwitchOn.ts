import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { readAnswer } from '@/core/exchange/answers'
import { getTelnumInfo } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'
import { useCheckPhone } from './routing/useCheckPhone'

/** Leads to the editor, whose save switches the number on: first the user sees where its calls will go. */
export function useSwitchOn(tn: string) {
  const checkPhone = useCheckPhone()

  return async function switchOn() {
    if (!(await checkPhone(tn))) return
    report('click_on_number', ampEvents.SETTINGS_PHONE_ON)
    const { ws } = store.getState().login
    const info = ws && readAnswer(ws, getTelnumInfo(tn))?.telnum // the check has just asked for it
    if (info?.disabled) SceneRouter.open('phoneEdit', { tn, title: info.ftn ?? '', isOnNumber: true })
  }
}
