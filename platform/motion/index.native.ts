import { Animated } from 'react-native'
import type { NativeDriver } from './types'

export { wantsLessMotion } from './lessMotion'
export { MovingView } from './MovingView'
export { useSweep } from './sweep'
export const nativeDriver: NativeDriver = true
/** A scroll view that an `Animated.event` can follow. */
export const FollowedScrollView = Animated.ScrollView
