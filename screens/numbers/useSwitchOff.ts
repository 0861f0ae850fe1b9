import { useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { ADDITION_ICONS, minSaveTime } from '@/core/config/constants'
import type { Answer, Ask } from '@/core/exchange/types'
import { returnTo } from '@/core/loading/returnTo'
import { useSave } from '@/core/loading/useSave'
import { askFirst } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'
import { checkDeletedAccOrGroup } from './routing/checkTargets'
import { readNumber } from './routing/readNumber'
import { useCheckPhone } from './routing/useCheckPhone'
import { writeNumber } from './routing/writeNumber'

interface SwitchOffProps {
  tn: string
  ftn: string
  onSwitchedOff: () => void
}

/** Asks first, then has a number take no more calls. */
export function useSwitchOff({ tn, ftn, onSwitchedOff }: SwitchOffProps) {
  const checkPhone = useCheckPhone()
  const { save } = useSave()
  const [isAsking, setAsking] = useState(false)

  async function switchOff() {
    if (!(await checkPhone(tn))) return
    report('click_off_number', ampEvents.SETTINGS_PHONE_OFF)
    setAsking(true)
    const isSure = await askFirst({
      icon: { name: 'number', addition: ADDITION_ICONS.SWITCHER },
      title: `${currentTexts.DISABLE_NUMBER}\n${ftn}?`,
      text: currentTexts.DISABLE_NUMBER_TEXT,
      confirm: currentTexts.OFF,
      red: true,
      events: { confirmed: 'confirm_off_number', cancelled: 'cancel_off_number' },
    })
    setAsking(false)
    if (!isSure) return

    const answer = await save(ask => saveAsOff(ask, tn), {
      waiting: currentTexts.WAIT_SAVE,
      atLeast: minSaveTime,
      changes: ['telnuminfo'],
      failureText: currentTexts.ERROR_TEXT,
    })
    if (!answer?.ok) return
    onSwitchedOff()
    returnTo('phones', {
      iconName: 'number_off',
      addition: ADDITION_ICONS.SWITCHER,
      text: currentTexts.BLACK_BOX_PHONE_OFF,
      changes: ['telnums'],
    })
  }

  return { switchOff, isAsking }
}

/** The newest record goes back: somebody else may have changed it since the card has shown it. */
async function saveAsOff(ask: Ask, tn: string): Promise<Answer<unknown>> {
  const number = await readNumber(ask, tn)
  if (!number.ok) return number
  const info = await checkDeletedAccOrGroup(ask, number.data)
  return writeNumber(ask, { ...info, disabled: true }, number.data)
}
