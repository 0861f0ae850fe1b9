import { useState } from 'react'
import { isSame } from '@/core/form/keepNewest'
import { useUnsaved } from '@/core/form/unsaved'
import type { TelnumInfo } from '@/core/requests/numbers'
import { cloneInfo } from '@/core/utils/collections'
import { infoTo24H, infoToScheduler } from './convertRouting'
import { findLimits } from './limits'
import type { LoadedRouting } from './loadRouting'
import { useMenus } from './useMenus'
import { useRouteDraft } from './useRouteDraft'

/** "group" stands for around the clock. */
export type Mode = 'scheduler' | 'group'

export type Routing = ReturnType<typeof useRouting>

/**
 * Everything that the editor of a number holds. Both modes are kept side by side: only the chosen one is saved.
 * A new record can be saved as it is.
 */
export function useRouting(start: LoadedRouting, isNew = false) {
  const { type, tnn: firstName } = start.info
  const [saved, keepInfo] = useState(() => (isNew ? undefined : cloneInfo(start.info)))
  const [mode, setMode] = useState<Mode>(!type || type === 'scheduler' ? 'scheduler' : 'group')
  const draft24H = useRouteDraft(() => infoTo24H(start.info), '24')
  const [infoScheduler, setInfoScheduler] = useState(() => infoToScheduler(start.info))
  const menus = useMenus(start)

  const info = menus.name(mode === 'scheduler' ? infoScheduler : draft24H.route)
  const unsent = menus.findUnsent(info)
  const isChanged = !isSame(info, saved) || Object.keys(unsent).some(menus.isTouched)
  useUnsaved(isChanged)

  function rename(text: string) {
    const tnn = text || (firstName ? '' : firstName) // without a name as before
    draft24H.setRoute(now => ({ ...now, tnn }))
    setInfoScheduler(now => ({ ...now, tnn }))
  }

  return {
    mode,
    setMode,
    rename,
    draft24H,
    infoScheduler,
    changeSchedule: (change: Partial<TelnumInfo>) => setInfoScheduler(now => ({ ...now, ...change })),
    menus,
    limits: findLimits(start.info),
    /** The record as it would be saved, and as it was before. */
    info,
    saved,
    keepInfo,
    /** What the editor began with; a new record has nothing that was saved. */
    opened: start.info,
    /** Menus that go with it. */
    unsent,
    isChanged,
  }
}
