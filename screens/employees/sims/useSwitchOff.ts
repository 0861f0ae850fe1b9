import { analyticsEvent } from '@/core/analytics/events'
import { ADDITION_ICONS, minSaveTime } from '@/core/config/constants'
import type { Failure } from '@/core/exchange/types'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { useSave } from '@/core/loading/useSave'
import type { SimOwner } from '@/core/requests/sims'
import { askFirst } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'
import { giveSim } from './giveSim'
import { simChanges } from './simChanges'

const refused: Failure = { ok: false, reason: 'refused' }

/** Switches a card off once the user has confirmed it; `owner` is the one whom he has seen. */
export function useSwitchOff(phone: string, owner: SimOwner | undefined) {
  const { save } = useSave()

  return async () => {
    const isSure = await askFirst({
      title: currentTexts.SETTINGS_SIM_OFF_TITLE,
      text: currentTexts.SETTINGS_SIM_OFF_TEXT,
      icon: { name: 'sim', addition: ADDITION_ICONS.SWITCHER },
      confirm: currentTexts.OFF,
      red: true,
      events: { cancelled: 'cancel_off_sim' },
    })
    if (!isSure) return
    await save(
      async ask => {
        analyticsEvent('confirm_off_sim')
        await new Promise(resolve => setTimeout(resolve, minSaveTime)) // the words of the popup can be read first
        const reply = await giveSim(phone, owner ?? {}, '')(ask)
        const answer = reply.ok && reply.data ? refused : reply
        if (!answer.ok) noteRefusal(answer, 'SimCard', 'SimCard upDataSim')
        return answer
      },
      {
        waiting: currentTexts.WAIT_SAVE,
        failureText: currentTexts.WARNING_TEXT,
        changes: simChanges,
        replaces: ['sims'],
      },
    )
  }
}
