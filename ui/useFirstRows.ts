import { useEffect, useMemo, useState } from 'react'
import { useScreenSize } from './useScreenSize'

/** Some lists never tell that they have drawn their first rows. */
const PATIENCE_MS = 300

interface Beginning {
  /** Another one begins the list anew, at its top. */
  subject: string
  rowHeight: number
  /** The list grows while it is scrolled: its end must not seem near. */
  isGrowing: boolean
}

/** A list of thousands of rows paints those that fill the screen before it counts and places all others. */
export function useFirstRows<Row>(data: readonly Row[], { subject, rowHeight, isGrowing }: Beginning) {
  const { height } = useScreenSize()
  const count = Math.ceil(height / rowHeight) + 1
  const [whole, setWhole] = useState<string>()
  if (whole !== subject && data.length > 0 && data.length <= count) setWhole(subject)
  const isWhole = isGrowing || whole === subject || data.length === 0

  const [isDrawn, setDrawn] = useState(false)

  useEffect(() => {
    if (isWhole) return
    const goOn = () => setWhole(subject)
    if (isDrawn) return afterPaint(goOn)
    const timer = setTimeout(goOn, PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isWhole, isDrawn, subject])

  return {
    rows: useMemo(() => (isWhole ? data : data.slice(0, count)), [data, isWhole, count]),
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
