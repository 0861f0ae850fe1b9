/*
 * Builds the lists from which the user picks where a route leads, and finds the entry that an
 * existing route belongs to. The place of the route selects the table, and toItems adds texts and
 * marks blocked kinds. After hours the choice has two levels: `external` in the first list covers
 * everybody on duty, and listDuties tells them apart.
 */
import type { IconName } from '@/assets/icon_sets/names'
import type { TelnumRoute } from '@/core/requests/numbers'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import type { ChoiceItem } from '@/ui/rows/choices'
import { isOnDuty } from './routeNames'
import { ANSWERING_MACHINE, type RouteKind, type RoutePlace } from './routes'

type Choice<Key extends RouteKind> = readonly [key: Key, textKey: TextKey, icon: IconName]

const fax: Choice<RouteKind> = ['fax', 'FAX', 'fax']

const typeListWorkData: readonly Choice<RouteKind>[] = [
  ['group', 'GROUP', 'department'],
  ['account', 'TELNUMS_ACCOUNT_TITLE', 'manager'],
  ['ivr', 'IVR', 'voice_menu'],
]

/**
 * `auto` is a kind of the list only: describeKind turns it into an `ivr` route whose target is the
 * answering machine, and getCurrentType turns it back.
 */
const typeListOtherData: readonly Choice<RouteKind>[] = [
  ['auto', 'AM', 'voicemail'],
  ['hangup', 'OFFTIME', 'on_work_time_message'],
  ['external', 'ONDUTY', 'manager'],
]

const typeExternalData = [
  ['external', 'GROUP_TIMEOUT_TELNUM_TITLE', 'phone'],
  ['account', 'ACCOUNT', 'manager'],
  ['group', 'GROUP', 'department'],
] as const satisfies readonly Choice<RouteKind>[]

/** Kinds that the company's version lacks. */
export type BlockedKinds = Partial<Record<RouteKind, boolean>>

/**
 * Blocked kinds stay in the list, only marked; a kind without an entry in `blocked` is free. Texts
 * are looked up on each call, so they follow the current language.
 */
const toItems = <Key extends RouteKind>(choices: readonly Choice<Key>[], blocked: BlockedKinds): ChoiceItem<Key>[] =>
  choices.map(([key, textKey, name]) => ({
    key,
    text: currentTexts[textKey],
    icon: { name },
    isBlocked: !!blocked[key],
  }))

/** What a route can lead to. */
export function listKinds(place: RoutePlace, withFax: boolean, blocked: BlockedKinds) {
  // `withFax` has no effect here: a fax is offered around the clock and after hours only.
  if (place === 'work') return toItems(typeListWorkData, blocked)
  if (place === '24') return toItems([...typeListWorkData, ...(withFax ? [fax] : [])], blocked)
  const menu = typeListWorkData.filter(([key]) => key === 'ivr')
  return toItems([...typeListOtherData, ...(withFax ? [fax] : []), ...menu], blocked)
}

/** Who can be on duty. */
export const listDuties = (blocked: BlockedKinds) => toItems(typeExternalData, blocked)

/** The kind in the words of that list. */
export function getCurrentType({ type, target }: TelnumRoute, place: RoutePlace): RouteKind | undefined {
  // This has to come before the type is returned, or the answering machine would show as a voice
  // menu.
  if (type === 'ivr' && target === ANSWERING_MACHINE) return 'auto'
  // A route to a `group` gives `external` after hours, but `group` in working time.
  return place === 'other' && isOnDuty(type) ? 'external' : type
}
