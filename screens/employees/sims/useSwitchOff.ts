import { ADDITION_ICONS, minSaveTime } from '@/core/config/constants'
import { askFirst } from '@/core/messages'
import { upDataSim } from '@/core/requests/sims'
import type { Failure } from '@/core/session/types'
import { useSave } from '@/core/session/useSave'
import { currentTexts } from '@/texts/table'
import { simChanges } from './simChanges'

const refused: Failure = { ok: false, reason: 'refused' }

/** Switches a card off once the user has confirmed it. */
export function useSwitchOff(phone: string) {
  const { save } = useSave()

  return async () => {
    const isSure = await askFirst({
      title: currentTexts.SETTINGS_SIM_OFF_TITLE,
      text: currentTexts.SETTINGS_SIM_OFF_TEXT,
      icon: { name: 'sim', addition: ADDITION_ICONS.SWITCHER },
      confirm: currentTexts.OFF,
      red: true,
      events: { confirmed: 'confirm_off_sim', cancelled: 'cancel_off_sim' },
    })
    if (!isSure) return
    await save(
      async ask => {
        await new Promise(resolve => setTimeout(resolve, minSaveTime)) // the words of the popup can be read first
        const answer = await ask(upDataSim(phone, ''))
        return answer.ok && answer.data ? refused : answer
      },
      { waiting: currentTexts.WAIT_SAVE, failureText: currentTexts.WARNING_TEXT, changes: simChanges },
    )
  }
}
