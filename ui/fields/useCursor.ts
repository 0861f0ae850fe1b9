import { useEffectEvent, useLayoutEffect, useState, type RefObject } from 'react'
import type { TextInput, TextInputChangeEvent } from 'react-native'
import { findCursor } from '@/core/utils/phones'
import { moveCursor, readCursor } from '@/platform/textField'

/**
 * A mask changes what is typed, and a changed text takes the cursor to its end. This keeps it at its digit: the result
 * has to hear of each change, before the field's owner does.
 */
export function useCursor(field: RefObject<TextInput | null>, shown: string) {
  const [typed, setTyped] = useState({ text: shown, cursor: 0 })

  const restore = useEffectEvent(() => {
    if (field.current && typed.text !== shown) {
      moveCursor(field.current, findCursor(typed.text, typed.cursor, shown))
    }
  })
  useLayoutEffect(() => restore(), [typed])

  return (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent
    setTyped({ text, cursor: readCursor(event) ?? text.length })
  }
}
