import type { LegendListRef } from '@legendapp/list/react-native'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref, type RefObject } from 'react'

export interface ListHandle {
  scrollToTop: (animated?: boolean) => void
  /** Brings the row with this key to the top, below a sticky title. */
  scrollToKey: (key: string, animated?: boolean) => void
}

interface ListParts {
  ref?: Ref<ListHandle>
  list: RefObject<LegendListRef | null>
  /** False while only the first rows are there. */
  isWhole: boolean
  stickyRows?: number[]
}

/** What the owner of a list can make it do. */
export function useListHandle({ ref, list, isWhole, stickyRows }: ListParts) {
  const wanted = useRef<[key: string, animated: boolean]>(undefined)

  function scrollToKey(key: string, animated = true) {
    const state = list.current?.getState()
    const row = state?.indexByKey(key)
    if (!state || row === undefined) {
      if (!isWhole) wanted.current = [key, animated]
      return
    }

    const title = stickyRows?.findLast(index => index <= row) ?? row
    const viewOffset = title === row ? 0 : state.sizeAtIndex(title)
    void list.current?.scrollToKey({ key, animated, viewOffset })
  }
  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => void list.current?.scrollToOffset({ offset: 0, animated }),
    scrollToKey,
  }))

  const goOn = useEffectEvent(() => wanted.current && scrollToKey(...wanted.current))
  useEffect(() => {
    if (isWhole) goOn()
  }, [isWhole])
}
