import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/**
 * Props for the view around a scene. The focus goes into the scene when it comes to the top, and back to its old place
 * when the scene above closes; what a covered scene holds can be neither reached nor heard.
 */
export type UseSceneFocus = (isOnTop: boolean) => ViewProps & { ref?: Ref<View> }
