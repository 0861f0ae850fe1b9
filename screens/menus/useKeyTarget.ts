import { useRef, useState } from 'react'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { ampEvents } from '@/core/analytics/ampEvents'
import type { IvrAction, IvrType } from '@/core/company/ivrTypes'
import type { IvrMap, IvrMenuItem } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useHandBack } from '@/core/router/scene'
import { currentTexts } from '@/texts/table'
import { findKey, removeKey, setKey } from '../shared/ivr/changeMenus'
import type { EditIVRButtonProps } from './EditIVRButton'

const routeNames: Record<IvrAction, string> = { company_vm: 'am', fax: 'fax', acc: 'user', group: 'group', ivr: 'menu' }

/** Menus that were made elsewhere may have ids of their own. */
const findOwnMenu = (menus: IvrMap, item: IvrMenuItem | undefined) =>
  item?.Action === 'ivr' && item.Data && menus[item.Data] ? item.Data : undefined

/**
 * What one key leads to. Each choice starts from the menus as they were when the screen opened: whatever was changed
 * in a menu below is gone once the key leads elsewhere.
 */
export function useKeyTarget({ ivr, nameIVR, button, editIVR, getTemplateIvr, routerIsCustom }: EditIVRButtonProps) {
  const first = findKey(ivr[nameIVR], button)
  const [item, setItem] = useState(first)
  /** Id of the menu that the key can lead to; nobody who presses nothing is led to one. */
  const nestedId = button === 'timeout' ? undefined : (findOwnMenu(ivr, first) ?? `${nameIVR}_${button}`)
  const [menus, setMenus] = useState(() =>
    nestedId && item?.Action === 'ivr' && !ivr[nestedId]
      ? { ...ivr, [nestedId]: getTemplateIvr(nestedId, false) }
      : ivr,
  )

  // The screens below hear of it when this one goes: up to twenty of them would be drawn again with each letter.
  const latest = useRef(menus)
  useHandBack(() => latest.current !== ivr && editIVR(latest.current))

  function change(next: IvrMap) {
    latest.current = next
    setMenus(next)
  }

  function lead(Action: IvrAction, Data: string, further: IvrMap = {}) {
    const next = { Action, Button: button, Data }
    setItem(next)
    change({ ...setKey(ivr, nameIVR, next), ...further })
  }

  function leadToMenu(id: string) {
    const nested = ivr[id] ?? getTemplateIvr(id)
    lead('ivr', id, { [id]: routerIsCustom ? { ...nested, custom: false } : nested })
  }

  function clear() {
    setItem(undefined)
    change(removeKey(ivr, nameIVR, button))
  }

  function pick(Action: 'acc' | 'group', selectedKey?: string) {
    const texts = currentTexts
    const selectedMethod = (id: string) => lead(Action, id)
    const common = { selectedKey, selectedMethod }
    if (Action === 'acc') {
      const words = { title: texts.SETTINGS_SIM_CARD_ADD_ACCOUNT, topText: texts.ACCOUNT_SELECT_TEXT }
      SceneRouter.open('selectAccountPage', { ...common, ...words })
    } else {
      SceneRouter.open('selectGroupPage', { ...common, title: texts.SELECT_GROUP, topText: texts.GROUP_SELECT_TEXT })
    }
  }

  function choose(type: IvrType) {
    if (type === 'no_select') return clear()
    amplitudeEvent(ampEvents.IVR_CHOOSE_ROUTER, { route: routeNames[type] })
    if (type === 'company_vm') lead(type, 'pbx_voicemail')
    else if (type === 'fax') lead(type, 'pbx_fax')
    else if (type !== 'ivr') pick(type)
    else if (nestedId) leadToMenu(nestedId)
  }

  return { item, menus, nestedId, change, choose, clear, pick, restore: () => change(ivr) }
}
