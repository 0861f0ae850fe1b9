import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { isOwnSound } from '@/core/company/greetings'
import { useSave } from '@/core/loading/useSave'
import { findMachineId, findRootId } from '@/core/requests/menuIds'
import { ivrs, type IvrMenu, type TelnumRoute } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { changeMenu } from '../../shared/ivr/changeMenus'
import type { Limits } from '../routing/limits'
import { describeKind, leadsToMenu, type RouteKind, type RoutePlace } from '../routing/routes'
import type { MenuAccess } from '../routing/useMenus'
import type { RouteDraft } from '../routing/useRouteDraft'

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
  const texts = useTexts()
  const { save: askForMenus } = useSave()
  const rootId = findRootId(tn, place === 'other', routeId)
  const menuId = leadsToMenu(draft.route) ? rootId : findMachineId(tn)
  const route = showMessage(draft.route, menus.map?.[menuId])

  /** Callers of a menu hear its own message, so that becomes what is chosen for the route. */
  function change(next: TelnumRoute) {
    draft.change(next)
    if (next.type !== 'ivr') return
    menus.change(map => (map[menuId] ? changeMenu(map, menuId, { voice: next.greeting }) : map))
  }

  /**
   * Goes on once the menus are known. The exchange may have refused to tell them, so it is asked once more; an older one
   * keeps them to itself.
   */
  async function withMenus(goOn: () => void) {
    if (menus.map || !featureConfig.ivr) return goOn()
    const answer = await askForMenus(ivrs(tn), { waiting: texts.WAIT })
    if (!answer?.ok) return
    menus.take(answer.data)
    goOn()
  }

  function choosePerson(kind: 'group' | 'account', selectedKey = route.target) {
    const scene = kind === 'group' ? 'selectGroupPage' : 'selectAccountPage'
    if (SceneRouter.currentScene === scene) return
    SceneRouter.open(scene, {
      title: kind === 'group' ? texts.GROUP : texts.TELNUMS_ACCOUNT_TITLE,
      topText: kind === 'group' ? texts.GROUP_SELECT_TEXT : texts.ACCOUNT_SELECT_TEXT,
      selectedKey,
      selectedMethod: (key, name) => draft.pick(kind, key, name),
    })
  }

  /** Leads back to the last department or employee, and answers whom. */
  function restore(kind: 'group' | 'account') {
    const last = draft.picks[kind]
    if (last) draft.pick(kind, last.target, last.targetName)
    return last?.target
  }

  function choose(kind: RouteKind) {
    const isMenu = kind === 'ivr'
    if (!isMenu || place !== 'other') analyticsEvent(events[place], 'route', eventValues[kind])
    if (isMenu) amplitudeEvent(ampEvents.IVR_CHOOSE)
    if (kind === 'group' || kind === 'account') return choosePerson(kind, restore(kind))

    const destination = describeKind(kind, route, place, tn, rootId)
    if (!destination) return
    if (isMenu) void withMenus(() => draft.lead(destination))
    else draft.lead(destination)
  }

  function chooseDuty(kind: 'external' | 'group' | 'account') {
    if (kind === 'external') return draft.lead({ type: kind, target: '' })
    if (!restore(kind)) choosePerson(kind)
  }

  return { ...props, route, rootId, change, withMenus, choose, chooseDuty, choosePerson }
}

/** A route as its callers hear it: a menu may have a sound of the company for its message, whatever the route says. */
const showMessage = (route: TelnumRoute, menu: IvrMenu | undefined): TelnumRoute =>
  route.type === 'ivr' && isOwnSound(menu?.voice) ? { ...route, greeting: menu?.voice, custom: true } : route
