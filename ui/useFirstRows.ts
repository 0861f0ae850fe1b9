import { useEffect, useMemo, useState } from 'react'

/** More than any screen shows. */
const FIRST_ROWS = 40
const PAINTED_AFTER_MS = 50

/** A list that opens with thousands of rows paints the first ones before it counts and places them all. */
export function useFirstRows<Row>(data: readonly Row[]) {
  const [isWhole, setWhole] = useState(data.length <= FIRST_ROWS)

  useEffect(() => {
    if (isWhole) return
    const soon = setTimeout(() => setWhole(true), PAINTED_AFTER_MS)
    return () => clearTimeout(soon)
  }, [isWhole])

  return useMemo(() => (isWhole ? data : data.slice(0, FIRST_ROWS)), [data, isWhole])
}
