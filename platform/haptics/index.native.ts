import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import type { Tick } from './types'

const tick = (style: ImpactFeedbackStyle) => void impactAsync(style).catch(() => {})

export const lightTick: Tick = () => tick(ImpactFeedbackStyle.Light)
export const heavyTick: Tick = () => tick(ImpactFeedbackStyle.Heavy)
