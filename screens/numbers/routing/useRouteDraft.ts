import { useState } from 'react'
import type { TelnumRoute } from '@/core/requests/numbers'
import { leadTo, type Destination, type RoutePlace } from './routes'

/** Somebody who can be picked as the target of a route. */
type Picked = 'group' | 'account'
type Pick = { target: string; targetName: string }

export interface RouteDraft {
  route: TelnumRoute
  change: (route: TelnumRoute) => void
  lead: (to: Destination) => void
  /** The last department and the last employee: going back to the kind restores them. */
  picks: Partial<Record<Picked, Pick>>
  /** Leads the route to a department or an employee. */
  pick: (kind: Picked, target: string, targetName: string) => void
}

/** A route while it is edited. */
export function useRouteDraft<Route extends TelnumRoute>(start: () => Route, place: RoutePlace) {
  const [route, setRoute] = useState(start)
  const [picks, setPicks] = useState(() => findPicks(route))

  const lead = (to: Destination) => setRoute(now => leadTo(now, place, to))

  function pick(type: Picked, target: string, targetName: string) {
    setPicks(now => ({ ...now, [type]: { target, targetName } }))
    lead({ type, target, targetName })
  }
  /** Keeps whatever else the record of the route holds. Older routes don't say whose greeting they have. */
  const change = (next: TelnumRoute) => setRoute(now => ({ ...now, custom: undefined, ...next }))
  return { route, change, lead, picks, pick }
}

function findPicks({ type, target, targetName }: TelnumRoute): RouteDraft['picks'] {
  const isPicked = (type === 'group' || type === 'account') && target
  return isPicked ? { [type]: { target, targetName: targetName ?? '' } } : {}
}
