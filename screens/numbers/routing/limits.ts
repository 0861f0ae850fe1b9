/*
 * Turns the rights in a number's record into the route kinds that are blocked, and answers an
 * attempt to choose one of them with a message. Both steps share one `Limits` object: `blocked`
 * also marks the items that listKinds builds, while `tariff` picks the wording and the action in
 * tellBlocked.
 */
import { analyticsEvent } from '@/core/analytics/events'
import { callPartner } from '@/core/company/callPartner'
import { isHarvik } from '@/core/config/partner'
import { PLAN } from '@/core/config/plans'
import type { TelnumInfo } from '@/core/requests/numbers'
import { tell } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'
import type { BlockedKinds } from './routeKinds'
import type { RouteKind, RoutePlace } from './routes'

/** What the company's version of the exchange doesn't allow. */
export interface Limits {
  blocked: BlockedKinds
  /** Name of the version. */
  tariff?: string
}

export function findLimits({ isAddGroup, isAddIVR, tariff }: TelnumInfo): Limits {
  // A right that is absent counts as refused: with `isAddIVR` undefined, `ivr` is blocked. For
  // other partners nothing is blocked.
  return isHarvik() ? { blocked: { group: !isAddGroup, ivr: !isAddIVR }, tariff } : { blocked: {} }
}

const events = { '24': 'cant_24h_route', work: 'cant_working_route', other: 'cant_non_working_route' }

/** Says what the version lacks, in place of choosing it. */
export function tellBlocked(kind: RouteKind, place: RoutePlace, { tariff }: Limits) {
  const texts = currentTexts
  // Any kind but `ivr` is worded as a department, which fits because findLimits blocks no others.
  const isMenu = kind === 'ivr'
  const isIndividual = tariff === PLAN.INDIVIDUAL
  const restrict = isMenu ? ('SELECT_IVR_RESTRICT' as const) : ('SELECT_GROUP_RESTRICT' as const)
  analyticsEvent(events[place], 'route', isMenu ? 'menu' : 'department')

  void tell({
    title: isMenu ? texts.IVR : texts.SELECT_GROUP,
    text: texts[isIndividual ? (`${restrict}_INDIVIDUAL` as const) : restrict],
    icon: { name: 'warning' },
    action: isIndividual ? callPartner() : undefined,
  })
}
