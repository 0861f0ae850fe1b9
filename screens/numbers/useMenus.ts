import { useState } from 'react'
import { findIvr, findOwnIvrs } from '@/core/company/voiceMenus'
import type { IvrMap, IvrsReply, TelnumInfo } from '@/core/requests/numbers'
import { isSame } from '@/core/form/keepNewest'
import { findUnsentMenus } from './changes'
import type { LoadedRouting } from './loadRouting'
import { nameMenus } from './menuRoutes'

/** What a route does with the voice menus of its number. */
export interface MenuAccess {
  /** Missing when the exchange doesn't tell them: nothing can be changed then. */
  map?: IvrMap
  change: (map: IvrMap) => void
  /** Whom the keys can lead to. */
  company?: IvrsReply
  /** The exchange has told them after all. Answers the menus of the number. */
  take: (company: IvrsReply) => IvrMap
}

/** The voice menus of a number while it is edited. */
export function useMenus({ info, company }: LoadedRouting) {
  const { tn, customRoutes = [] } = info
  const begin = (reply: IvrsReply) => {
    const loaded = findIvr(
      reply,
      tn,
      customRoutes.map(({ routeId }) => routeId),
    )
    return { company: reply, loaded, map: loaded, held: findOwnIvrs(reply, tn) }
  }
  const [menus, setMenus] = useState(() => company && begin(company))
  const { map, loaded, held = {} } = menus ?? {}

  const access: MenuAccess = {
    map,
    change: next => setMenus(now => now && { ...now, map: next }),
    company: menus?.company,
    take(reply) {
      const next = begin(reply)
      setMenus(next)
      return next.map
    },
  }
  return {
    ...access,
    /** As they were loaded or last saved, and as they were made where there was none. */
    opened: { ...loaded, ...held },
    /** The record, in which routes name what they lead to. */
    name: (edited: TelnumInfo) => nameMenus(edited, info, map, loaded),
    /** What the exchange has to get with a record. */
    findUnsent: (edited: TelnumInfo) => findUnsentMenus(edited, { map, loaded, held }),
    isTouched: (id: string) => !isSame(map?.[id], loaded?.[id]),
    /** The exchange has taken these. */
    keep: (sent: IvrMap) => setMenus(now => now && { ...now, held: { ...now.held, ...sent } }),
  }
}
