import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { SceneRouter } from '@/core/router'
import { useSave } from '@/core/session/useSave'
import { infoSwitchedOn } from './convertRouting'
import { readNumber } from './readNumber'
import { useCheckPhone } from './useCheckPhone'

/** Leads to the editor, whose save switches the number on: first the user sees where its calls will go. */
export function useSwitchOn(tn: string) {
  const checkPhone = useCheckPhone()
  const { save: load, isSaving: isBusy } = useSave() // tells failures, too

  async function switchOn() {
    if (!(await checkPhone(tn))) return
    report('click_on_number', ampEvents.SETTINGS_PHONE_ON)
    const answer = await load(ask => readNumber(ask, tn), { changes: ['telnuminfo'], request: 'telnuminfo' })
    const info = answer?.ok ? answer.data : undefined
    if (!info?.disabled || SceneRouter.currentScene !== 'phoneItem') return // somebody else was quicker
    SceneRouter.open('phoneEdit', {
      tn,
      title: info.ftn ?? '',
      info: infoSwitchedOn(info),
      enableSaveButton: true,
      isOnNumber: true,
    })
  }

  return { switchOn, isBusy }
}
