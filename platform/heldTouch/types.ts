import type { Ref } from 'react'
import type { View } from 'react-native'

/**
 * For a view in a list that follows a finger held on it: while `isHeld` says so, nothing scrolls.
 * Goes to the view as its `ref`. Phones learn it from the list's `scrollEnabled`.
 */
export type UseHeldTouch = (isHeld: () => boolean) => Ref<View> | undefined
