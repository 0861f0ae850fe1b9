import type { Animated } from 'react-native'

export interface GradientComponentProps {
  name: 'view' | 'avatar' | 'rows' | 'departament' | 'titles'
  type?: string
  /** One value a screen, from `useBlink()`: all its bands move in step. */
  animatedValue: Animated.Value
  disableHorisontalLine?: boolean
  padding?: number
  height?: number
  bigRow?: boolean
}

/** One grey shape of a loading placeholder, with a light band sweeping over it. */
export function GradientComponent(props: GradientComponentProps) {
  return null
}
