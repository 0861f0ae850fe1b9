import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import type { Tick } from './types'

export const lightTick: Tick = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {})
