import { useEffect, useRef } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { minSaveTime } from '@/core/config/constants'
import { isSame } from '@/core/form/merge'
import { unknownObject } from '@/core/loading/checkEntity'
import { useSave } from '@/core/loading/useSave'
import type { TelnumInfo } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { currentTexts } from '@/texts/table'
import { isIncomplete } from '../routing/checkTargets'
import { nameNumber } from '../routing/nameNumber'
import { emptyMenu } from '../routing/saveMenus'
import { saveRouting } from '../routing/saveRouting'
import { useCheckPhone } from '../routing/useCheckPhone'
import type { Routing } from '../routing/useRouting'

/** The save button of a number's editor. It leads back to the card, unless the user has gone on with something. */
export function useSaveRouting(routing: Routing, isOnNumber = false) {
  const scene = useScene()
  const checkPhone = useCheckPhone()
  const { save, isSaving } = useSave()
  const latest = useRef(routing)
  useEffect(() => void (latest.current = routing), [routing])

  async function press() {
    const { info, menus, setOpened } = routing
    amplitudeEvent(ampEvents.SETTINGS_PHONE_SAVE)
    const answer = await save(saveRouting(routing), {
      atLeast: minSaveTime,
      changes: ['telnums', 'getcompanytelnums'],
      replaces: ['telnuminfo'],
      onLost: () => [routing, menus].forEach(held => held.keepSent()),
      isOwn: failure => failure === unknownObject || failure === emptyMenu,
      failureText: ({ error }) => (isIncomplete(error) ? currentTexts[error] : undefined),
    })
    if (answer?.ok) {
      analyticsEvent(isOnNumber ? 'save_on_number' : 'save_number')
      setOpened(info)
      const isLeft = scene.id && !SceneRouter.isOnTop(scene.id)
      const isSaved = isSame(latest.current.info, info) && latest.current.menus.changes === menus.changes
      if (!isLeft && isSaved) showCard(info)
    } else if (answer === emptyMenu) {
      void tellEmptyMenu()
    } else if (answer === unknownObject) {
      await checkPhone(info.tn) // tells that the number has gone
    }
  }

  return { press, isSaving }
}

const showCard = (info: TelnumInfo) => SceneRouter.jump('phoneItem', { tn: info.tn, ...nameNumber(info) })

const tellEmptyMenu = () =>
  tell({
    icon: { name: 'warning' },
    title: currentTexts.IVR_WARNING_TITLE,
    text: currentTexts.IVR_WARNING_TEXT,
    close: currentTexts.IVR_WARNING_EXIT,
  })
