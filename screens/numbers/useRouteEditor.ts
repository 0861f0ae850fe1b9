import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { isStandardGreeting } from '@/core/company/greetings'
import { findMachineId, findRootId } from '@/core/company/voiceMenus'
import { ivrs, type IvrMap, type TelnumRoute } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useSave } from '@/core/session/useSave'
import { useTexts } from '@/texts/useTexts'
import type { Limits } from './limits'
import { describeKind, leadsToMenu, leadTo, type Destination, type RouteKind, type RoutePlace } from './routes'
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

const isFile = (greeting: string | undefined) => !!greeting && !isStandardGreeting(greeting)

/** What the rows of a route do with it. */
export function useRouteEditor(props: RouteEditorProps) {
  const { tn, place, routeId, draft, menus } = props
  const { picks } = draft
  const texts = useTexts()
  const { save: load } = useSave() // tells failures, too
  const rootId = findRootId(tn, place === 'other', routeId)

  /** Of the menu that a route leads to; callers hear its message, whatever the route says. */
  const findMenuId = (route: TelnumRoute) => (leadsToMenu(route) ? rootId : findMachineId(tn))
  const voice = draft.route.type === 'ivr' ? menus.map?.[findMenuId(draft.route)]?.voice : undefined
  const route = voice ? { ...draft.route, greeting: voice, custom: isFile(voice) } : draft.route

  /** Callers of a menu hear its own message, so that follows the greeting of the route. */
  function say({ greeting, ...next }: TelnumRoute, map: IvrMap | undefined) {
    const id = findMenuId(next)
    const menu = map?.[id]
    if (next.type === 'ivr' && menu) menus.change({ ...map, [id]: { ...menu, voice: greeting } })
  }

  function change(next: TelnumRoute, map = menus.map) {
    draft.change(next)
    say(next, map)
  }

  /**
   * Goes on once the menus are known. The exchange may have refused to tell them, so it is asked once more; an older one
   * keeps them to itself.
   */
  function withMenus(goOn: (map?: IvrMap) => void) {
    if (menus.map || !featureConfig.ivr) return goOn(menus.map)
    void load(ivrs(tn), { waiting: texts.WAIT }).then(answer => {
      if (answer?.ok) goOn(menus.take(answer.data))
    })
  }

  /** Here nobody has chosen a greeting: a file that the menu has as its message stays. */
  function lead(destination: Destination, map = menus.map) {
    const next = leadTo(draft.route, place, destination)
    draft.change(next)
    if (!isFile(map?.[findMenuId(next)]?.voice)) say(next, map)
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
    if (!destination) return
    if (isMenu) withMenus(map => lead(destination, map))
    else lead(destination)
  }

  function chooseDuty(kind: 'external' | 'group' | 'account') {
    if (kind === 'external') return lead({ type: kind, target: '' })
    if (!restore(kind)) choosePerson(kind)
  }

  return { ...props, route, rootId, change, withMenus, choose, chooseDuty, choosePerson }
}
