import { AccessibilityInfo } from 'react-native'
import type { WantsLessMotion } from './types'

let isAsked = false
const note = (isReduced: boolean) => {
  isAsked = isReduced
}
AccessibilityInfo.isReduceMotionEnabled().then(note, () => {})
AccessibilityInfo.addEventListener('reduceMotionChanged', note)

export const wantsLessMotion: WantsLessMotion = () => isAsked
