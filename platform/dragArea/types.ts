import type { Ref } from 'react'
import type { View } from 'react-native'

export interface DragAreaEvents {
  /** Whether a finger or the mouse is moving the view right now. */
  isDragged: () => boolean
  /** The arrow keys or the wheel ask for the next card, or for the one before. */
  onStep: (step: 1 | -1) => void
}

/** Lets a view that follows the finger live in a browser: with a mouse, a wheel and keys. Goes to the view as its `ref`. */
export type UseDragArea = (events: DragAreaEvents) => Ref<View> | undefined
