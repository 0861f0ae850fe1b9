import { useState } from 'react'
import { bindTemplateIvr, findIvr, findOwnIvrs } from '@/core/company/voiceMenus'
import type { IvrMap, TelnumInfo } from '@/core/requests/numbers'
import { findUnsentMenus, isSame } from './changes'
import type { LoadedRouting } from './loadRouting'

export type Menus = ReturnType<typeof useMenus>

/** What a route does with the voice menus of its number. */
export type MenuAccess = Pick<Menus, 'map' | 'change' | 'company' | 'getTemplateIvr'>

/** The voice menus of a number while it is edited. */
export function useMenus({ info: { tn, customRoutes = [] }, company }: LoadedRouting) {
  const routeIds = customRoutes.map(({ routeId }) => routeId)
  const [loaded] = useState(() => company && findIvr(company, tn, routeIds))
  const [map, change] = useState(loaded)
  const [held, setHeld] = useState<IvrMap>(() => findOwnIvrs(company ?? {}, tn))

  return {
    /** Missing when the exchange doesn't tell them: nothing can be changed then. */
    map,
    change: (next: IvrMap) => change(next),
    /** Whom the keys can lead to. */
    company: company ?? {},
    getTemplateIvr: bindTemplateIvr(company ?? {}, tn),
    /** As the exchange had them when they were loaded or last saved. */
    held,
    /** What the exchange has to get with a record. */
    findUnsent: (info: TelnumInfo) => findUnsentMenus(info, { map, loaded, held }),
    isTouched: (id: string) => !isSame(map?.[id], loaded?.[id]),
    /** The exchange has taken these. */
    keep: (sent: IvrMap) => setHeld(now => ({ ...now, ...sent })),
  }
}
