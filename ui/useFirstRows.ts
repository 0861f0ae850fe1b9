import { useEffect, useMemo, useState } from 'react'
import { useScreenSize } from './useScreenSize'

const PAINTED_AFTER_MS = 50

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
  const [whole, setWhole] = useState(data.length <= count ? subject : undefined)
  const isWhole = isGrowing || whole === subject || data.length <= count

  useEffect(() => {
    if (isWhole) return
    const soon = setTimeout(() => setWhole(subject), PAINTED_AFTER_MS)
    return () => clearTimeout(soon)
  }, [isWhole, subject])

  return useMemo(() => (isWhole ? data : data.slice(0, count)), [data, isWhole, count])
}
