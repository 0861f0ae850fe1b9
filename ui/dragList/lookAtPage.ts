import type { RefObject } from 'react'
import type { ScrollView, View } from 'react-native'

export interface PageParts {
  scrollView: RefObject<ScrollView | null>
  /** What is seen of the page, all that scrolls in it, and the rows in there. */
  frame: RefObject<View | null>
  content: RefObject<View | null>
  rows: RefObject<View | null>
}

export type PageView = Awaited<ReturnType<typeof lookAtPage>>

const measure = (view: RefObject<View | null>) =>
  new Promise<{ top: number; height: number }>(resolve => {
    if (!view.current) resolve({ top: 0, height: 0 })
    else view.current.measure((_x, _y, _width, height, _left, top) => resolve({ top, height }))
  })

/** Where the parts of a page are at this moment, and a way to scroll it from there. */
export async function lookAtPage({ scrollView, frame, content, rows }: PageParts) {
  const [seen, whole, list] = await Promise.all([measure(frame), measure(content), measure(rows)])
  let offset = seen.top - whole.top

  /** As far as there is anything. Gives how far it went. */
  function scrollBy(distance: number) {
    const before = offset
    offset = Math.max(0, Math.min(offset + distance, whole.height - seen.height))
    if (offset !== before) scrollView.current?.scrollTo({ y: offset, animated: false })
    return offset - before
  }

  return {
    seen,
    rowsTop: list.top,
    scrollBy,
    /** Brings what lies there among the rows into sight. */
    reveal(top: number, height: number) {
      const above = list.top + top - seen.top
      const below = above + height - seen.height
      if (above < 0) scrollBy(above)
      else if (below > 0) scrollBy(below)
    },
  }
}
