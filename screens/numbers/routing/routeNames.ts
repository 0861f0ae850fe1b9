import type { IconName } from '@/assets/icon_sets/names'
import { isStandardGreeting } from '@/core/company/greetings'
import type { RouteType, TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { currentTexts } from '@/texts/table'
import type { TextKey } from '@/texts/keys'
import { ANSWERING_MACHINE } from './routes'

// How the screens call a route. The words follow the language of the moment.

const typeNames: Record<RouteType, TextKey> = {
  group: 'GROUP',
  account: 'TELNUMS_ACCOUNT_TITLE',
  external: 'ONDUTY',
  duty: 'ONDUTY',
  ivr: 'IVR',
  fax: 'FAX',
  hangup: 'OFFTIME',
  auto: 'AM',
}

const typeIcons: Record<RouteType, IconName> = {
  group: 'department',
  account: 'manager',
  external: 'phone',
  duty: 'manager',
  ivr: 'voice_menu',
  fax: 'fax',
  hangup: 'on_work_time_message',
  auto: 'voicemail',
}

/** What a route is drawn from: a number that works around the clock is one itself. */
type Route = Omit<TelnumRoute, 'type'> & Pick<TelnumInfo, 'type'>

interface NamedRoute {
  item: Route
  /** It is the route outside working time. */
  other?: boolean
}

const isKnown = (type: string | null | undefined): type is RouteType => !!type && Object.hasOwn(typeNames, type)
const isAnsweringMachine = ({ type, target }: Route) => type === 'ivr' && target === ANSWERING_MACHINE

/** The kind of a route. */
export const getTypeName = (type: string | undefined) => (isKnown(type) ? currentTexts[typeNames[type]] : undefined)

/** Where a call goes. */
export function getTargetName({ item, other }: NamedRoute) {
  if (isAnsweringMachine(item)) return currentTexts.AM
  if (other && item.type === 'external') return item.target ?? ''
  const hasOwnName = !isKnown(item.type) || ['group', 'account', 'duty'].includes(item.type)
  return hasOwnName ? item.targetName : getTypeName(item.type)
}

/** The kind, as it stands under the name of the target; many routes need none. */
export function getSmartTypeName({ item, other }: NamedRoute) {
  if (isAnsweringMachine(item)) return undefined
  if (other) return isOnDuty(item.type) ? currentTexts.ONDUTY : undefined
  return item.type === 'group' || item.type === 'account' ? getTypeName(item.type) : undefined
}

/** Outside working time these are somebody on duty. */
export const isOnDuty = (type: string | undefined) => ['external', 'account', 'group'].includes(type ?? '')

/** The icon of a kind; a menu route is asked for by its target. */
export function getIconByType({ type, other }: { type?: string | null; other?: boolean }): IconName {
  if (other && type === ANSWERING_MACHINE) return 'voicemail'
  return isKnown(type) ? typeIcons[type] : 'time_duration'
}

export const getStandartOrCustomGreetingName = ({ custom }: Route) =>
  custom ? currentTexts.TELNUMS_GREETING_CUSTOM : currentTexts.TELNUMS_GREETING_STANDART

export function getGreetingName(greeting: string | null | undefined) {
  if (!greeting) return currentTexts.TELNUMS_GREETING_DISABLED
  return isStandardGreeting(greeting) ? currentTexts.TELNUMS_GREETING_STANDART : currentTexts.TELNUMS_GREETING_CUSTOM
}
