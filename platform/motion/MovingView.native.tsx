import { Animated } from 'react-native'
import type { MovingView as Draw } from './types'

export const MovingView: Draw = ({ x, y, opacity, isOneOfMany, style, ...view }) => (
  <Animated.View
    {...view}
    style={[style, { opacity, transform: [...(x ? [{ translateX: x }] : []), ...(y ? [{ translateY: y }] : [])] }]}
  />
)
