import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import type { IconSet } from '@/assets/icon_sets/types'
import { getIconSet, type IconSetName } from '@/core/config/partner'
import { useAppSelector } from '@/core/store/store'
import { loadPart } from '@/platform/loadPart'

/** Each set is loaded when it comes into force. */
const sets: Record<IconSetName, () => Promise<{ icons: IconSet }>> = {
  default: () => import('@/assets/icon_sets/build/default'),
  duskvane: () => import('@/assets/icon_sets/build/duskvane'),
  harvik: () => import('@/assets/icon_sets/build/harvik'),
}

/** Undefined while the first set is loading. */
const IconSetContext = createContext<IconSet | undefined>(undefined)

export const useIconSet = () => useContext(IconSetContext)

/** Gives all icons below it the drawings of the partner in force, and new ones when the partner changes. */
export function IconSetProvider({ children }: { children: ReactNode }) {
  const name = useAppSelector(getIconSet)
  const [icons, setIcons] = useState<IconSet>()

  useEffect(() => {
    let isWanted = true
    void loadPart(sets[name]).then(loaded => isWanted && setIcons(loaded.icons))
    return () => {
      isWanted = false
    }
  }, [name])

  return <IconSetContext value={icons}>{children}</IconSetContext>
}
