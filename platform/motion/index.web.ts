import type { NativeDriver } from './types'

export { wantsLessMotion } from './lessMotion'
export { MovingView } from './MovingView'
export { useSweep } from './sweep'
export const nativeDriver: NativeDriver = false
export { ScrollView as FollowedScrollView } from 'react-native'
