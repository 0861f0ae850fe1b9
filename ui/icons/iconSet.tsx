import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import { icons as firstIcons } from '@/assets/icon_sets/build/first'
import type { IconSet } from '@/assets/icon_sets/types'
import { getIconSet, type IconSetName } from '@/core/config/partner'
import { store, useAppSelector } from '@/core/store/store'
import { idle } from '@/platform/idle'
import { loadPart } from '@/platform/loadPart'

/** Each set is loaded when it comes into force. */
const sets: Record<IconSetName, () => Promise<{ icons: IconSet }>> = {
  default: () => import('@/assets/icon_sets/build/default'),
  duskvane: () => import('@/assets/icon_sets/build/duskvane'),
  harvik: () => import('@/assets/icon_sets/build/harvik'),
}

interface Loaded {
  icons: IconSet
  /** Until then an icon that isn't there may still come. */
  isWhole: boolean
}

const IconSetContext = createContext<Loaded>({ icons: {}, isWhole: false })

export const useIconSet = () => useContext(IconSetContext)

/** Gives all icons below it the drawings of the partner in force, and new ones when the partner changes. */
export function IconSetProvider({ children }: { children: ReactNode }) {
  const name = useAppSelector(getIconSet)
  const [loaded, setLoaded] = useState<Loaded>({ icons: firstIcons[name], isWhole: false })
  const [isNeeded] = useState(whenNeeded)

  useEffect(() => {
    let isWanted = true
    const loading = isNeeded.then(() => loadPart(sets[name]))
    void loading.then(({ icons }) => isWanted && setLoaded({ icons, isWhole: true }))
    return () => {
      isWanted = false
    }
  }, [name, isNeeded])

  return <IconSetContext value={loaded}>{children}</IconSetContext>
}

/** The sign-in has its icons already, and is drawn first. */
const whenNeeded = () => (store.getState().auth.url === null ? idle() : Promise.resolve())
