import { StyleSheet } from 'react-native'
import { wantsLessMotion } from './lessMotion'
import type { UseSweep } from './types'

/** The browser moves it by itself, so it stays smooth while the app is busy loading. */
const sweep: object = {
  animationDuration: '3500ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
  animationKeyframes: [
    {
      '0%': { transform: 'translateX(-40%)' },
      '57%': { transform: 'translateX(100%)' },
      '100%': { transform: 'translateX(100%)' },
    },
  ],
}

const styles = StyleSheet.create({ sweep, rest: { transform: 'translateX(-40%)' } })

export const useSweep: UseSweep = () => (wantsLessMotion() ? styles.rest : styles.sweep)
