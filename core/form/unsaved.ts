import { useLayoutEffect } from 'react'

/** A mark for each open form that holds something which nobody has saved yet, and for each save under way. */
const unsaved = new Set<object>()
const saves = new Set<object>()

function useMark(marks: Set<object>, isSet: boolean) {
  useLayoutEffect(() => {
    if (!isSet) return
    const mark = {}
    marks.add(mark)
    return () => void marks.delete(mark)
  }, [marks, isSet])
}

/** What the user has entered here is lost only when he says so, whatever wants to lead him away. */
export const useUnsaved = (isUnsaved = true) => useMark(unsaved, isUnsaved)

/** Whatever wants to lead the user away waits for its end. */
export const useSaveMark = (isSaving: boolean) => useMark(saves, isSaving)

const NEXT_LOOK_MS = 300

/** Whether something would be lost if the user went elsewhere now. A save comes to its end first. */
export async function findUnsaved() {
  while (saves.size > 0) await new Promise(resolve => setTimeout(resolve, NEXT_LOOK_MS))
  return unsaved.size > 0
}

/** The user has decided to do without it. */
export const forgetUnsaved = () => unsaved.clear()
