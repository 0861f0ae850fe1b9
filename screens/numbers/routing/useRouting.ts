import { useState } from 'react'
import { isSame } from '@/core/form/merge'
import { useUnsaved } from '@/core/form/unsaved'
import { useVersions } from '@/core/form/useVersions'
import { findRootId } from '@/core/requests/menuIds'
import type { TelnumInfo } from '@/core/requests/numbers'
import { findState, infoSwitchedOn, infoTo24H, infoToScheduler, type Mode } from './convertRouting'
import { findLimits } from './limits'
import type { LoadedRouting } from './loadRouting'
import { listMenuRoutes } from './menuRoutes'
import { mergeChanges } from './mergeChanges'
import { findTouched, useMenus } from './useMenus'
import { useRouteDraft } from './useRouteDraft'

export type Routing = ReturnType<typeof useRouting>

/**
 * Everything that the editor of a number holds. Both modes are kept side by side: only the chosen one is saved.
 * `isOnNumber` says that the save switches the number on.
 */
export function useRouting(loaded: LoadedRouting, isOnNumber = false) {
  /** What the user's changes are told from: the record as it was loaded, or last saved. */
  const [opened, setOpened] = useState(loaded.info)
  const [start] = useState(() => (isOnNumber ? infoSwitchedOn(loaded.info) : loaded.info))

  const [name, rename] = useState(start.tnn ?? '')
  const [mode, setMode] = useState<Mode>(findState(start).mode)
  const draft24H = useRouteDraft(() => infoTo24H(start), '24')
  const [infoScheduler, setInfoScheduler] = useState(() => infoToScheduler(start))
  const menus = useMenus({ tn: start.tn, roots: listRoots(start), company: loaded.company })

  const routes: TelnumInfo = mode === 'scheduler' ? infoScheduler : draft24H.route
  const info = { ...routes, tnn: name || (opened.tnn && '') } // without a name as before
  const areMenusChanged = listMenuRoutes(info).size > 0 && findTouched(menus).length > 0
  const { versions, hasSent, keepSent } = useVersions(opened, info)
  const isChanged = hasSent || areMenusChanged || !isSame(mergeChanges(info, opened, opened), opened)
  useUnsaved(isChanged)

  return {
    name,
    rename,
    mode,
    setMode,
    draft24H,
    infoScheduler,
    changeSchedule: (change: Partial<TelnumInfo>) => setInfoScheduler(now => ({ ...now, ...change })),
    menus,
    limits: findLimits(start),
    /** The record with the user's changes. */
    info,
    versions,
    /** The exchange has taken this one. */
    setOpened,
    keepSent,
    isChanged,
  }
}

/** Ids of the menus that the routes of a number can begin with. */
const listRoots = ({ tn, customRoutes = [] }: TelnumInfo) => [
  findRootId(tn),
  findRootId(tn, true),
  ...customRoutes.map(({ routeId }) => findRootId(tn, true, routeId)),
]
