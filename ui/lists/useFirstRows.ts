import { useEffect, useMemo, useState } from 'react'
import { useScreenSize } from '../useScreenSize'

/** Some lists never tell that they have drawn their first rows. */
const PATIENCE_MS = 300

/** So many rows are drawn in one piece at first. All that fill the screen would hold up a slow page. */
const AT_ONCE = 3

interface Beginning {
  /** Another one begins the list anew, at its top. */
  subject: string
  rowHeight: number
}

/**
 * A list of thousands of rows paints those that fill the screen before it counts and places all others. When it opens,
 * even these come a few at a time.
 */
export function useFirstRows<Row>(data: readonly Row[], { subject, rowHeight }: Beginning) {
  const { height } = useScreenSize()
  const screenful = Math.ceil(height / rowHeight) + 1
  const [allowed, allow] = useState(AT_ONCE)
  const count = Math.min(allowed, screenful)
  const [whole, setWhole] = useState<string>()
  if (whole !== subject && data.length > 0 && data.length <= count) setWhole(subject)
  const isWhole = whole === subject || data.length === 0

  const [isDrawn, setDrawn] = useState(false)

  useEffect(() => {
    if (isWhole) return
    if (isDrawn) return afterPaint(() => (allowed < screenful ? allow(allowed + AT_ONCE) : setWhole(subject)))
    const timer = setTimeout(() => setDrawn(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isWhole, isDrawn, allowed, screenful, subject])

  return {
    rows: useMemo(() => (isWhole ? data : data.slice(0, count)), [data, isWhole, count]),
    isWhole,
    /** Rows are still to come on the screen itself. */
    isOpening: !isWhole && allowed < screenful,
    onDrawn: () => setDrawn(true),
  }
}

/** A timer alone may run out on a slow phone before there is anything to see. The result calls it off. */
function afterPaint(action: () => void) {
  let timer: ReturnType<typeof setTimeout>
  const frame = requestAnimationFrame(() => (timer = setTimeout(action)))
  return () => {
    cancelAnimationFrame(frame)
    clearTimeout(timer)
  }
}
