import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { findMachineId, findRootId } from '@/core/company/voiceMenus'
import type { TelnumRoute } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import type { Limits } from './limits'
import { describeKind, leadsToMenu, leadTo, type RouteKind, type RoutePlace } from './routes'
import type { MenuAccess } from './useMenus'
import type { RouteDraft } from './useRouteDraft'

export interface RouteEditorProps {
  tn: string
  place: RoutePlace
  /** Of a custom route. */
  routeId?: string
  draft: RouteDraft
  menus: MenuAccess
  limits: Limits
}

export type RouteEditor = ReturnType<typeof useRouteEditor>

const events = { '24': '24h_route', work: 'working_route', other: 'non_working_route' }

const eventValues: Partial<Record<RouteKind, string>> = {
  group: 'department',
  account: 'employee',
  ivr: 'menu',
  fax: 'fax',
  auto: 'answer',
  hangup: 'message',
  external: 'onduty',
}

/** What the rows of a route do with it. */
export function useRouteEditor(props: RouteEditorProps) {
  const { tn, place, routeId, draft, menus } = props
  const { route, picks } = draft
  const texts = useTexts()
  const rootId = findRootId(tn, place === 'other', routeId)

  /** Callers of a menu hear its own message, so that follows the greeting of the route. */
  function change(next: TelnumRoute) {
    draft.change(next)
    const id = leadsToMenu(next) ? rootId : findMachineId(tn)
    const menu = next.type === 'ivr' && menus.map?.[id]
    if (menu) menus.change({ ...menus.map, [id]: next === route ? menu : { ...menu, voice: next.greeting } })
  }

  function choosePerson(kind: 'group' | 'account', isRestored = false) {
    const scene = kind === 'group' ? 'selectGroupPage' : 'selectAccountPage'
    if (SceneRouter.currentScene === scene) return
    SceneRouter.open(scene, {
      title: kind === 'group' ? texts.GROUP : texts.TELNUMS_ACCOUNT_TITLE,
      topText: kind === 'group' ? texts.GROUP_SELECT_TEXT : texts.ACCOUNT_SELECT_TEXT,
      selectedKey: isRestored ? picks[kind]?.target : route.target,
      selectedMethod: (key, name) => draft.pick(kind, key, name),
    })
  }

  /** Answers whether there was somebody to go back to. */
  function restore(kind: 'group' | 'account') {
    const last = picks[kind]
    if (last) draft.pick(kind, last.target, last.targetName)
    return !!last
  }

  function choose(kind: RouteKind) {
    const isMenu = kind === 'ivr'
    if (!isMenu || place !== 'other') analyticsEvent(events[place], 'route', eventValues[kind])
    if (isMenu) amplitudeEvent(ampEvents.IVR_CHOOSE)
    if (kind === 'group' || kind === 'account') return choosePerson(kind, restore(kind))

    const destination = describeKind(kind, route, place, tn, rootId)
    if (destination) change(leadTo(route, place, destination))
  }

  function chooseDuty(kind: 'external' | 'group' | 'account') {
    if (kind === 'external') return draft.change(leadTo(route, place, { type: kind, target: '' }))
    if (!restore(kind)) choosePerson(kind)
  }

  return { ...props, route, rootId, change, choose, chooseDuty, choosePerson }
}
