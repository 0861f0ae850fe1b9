import { StyleSheet, View } from 'react-native'
import { wantsLessMotion } from '../motion'
import type { EnteringView as Draw } from './types'

/** The browser moves it by itself, so it stays smooth while the scene is still being built. */
const comeIn = (from: object, to: object): object => ({
  animationDuration: '250ms',
  animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  animationKeyframes: [{ from, to }],
})

const inPlace = { transform: 'none' }

const styles = StyleSheet.create({
  side: comeIn({ transform: 'translateX(100%)' }, inPlace),
  bottom: comeIn({ transform: 'translateY(100%)' }, inPlace),
  fade: comeIn({ opacity: 0 }, { opacity: 1 }),
  none: {},
})

export const EnteringView: Draw = ({ entrance, style, ...view }) => (
  <View {...view} style={[StyleSheet.absoluteFill, style, styles[wantsLessMotion() ? 'none' : entrance]]} />
)
