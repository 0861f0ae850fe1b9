import { useEffect } from 'react'

/** A mark for each open form that holds something which nobody has saved yet. */
const unsaved = new Set<object>()

export const hasUnsaved = () => unsaved.size > 0

/** The user has decided to do without it. */
export const forgetUnsaved = () => unsaved.clear()

/** What the user has entered here is lost only when he says so, whatever wants to lead him away. */
export function useUnsaved(isUnsaved = true) {
  useEffect(() => {
    if (!isUnsaved) return
    const mark = {}
    unsaved.add(mark)
    return () => void unsaved.delete(mark)
  }, [isUnsaved])
}
