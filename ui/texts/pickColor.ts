import type { ColorKey, Colors, Theme } from '@/theme/types'

const isColorKey = (colors: Colors, color: string): color is ColorKey => color in colors

/** Callers name a colour of the palette ("ERROR") or give one ("#464647"). */
export const pickColor = ({ colors }: Theme, color: string) => (isColorKey(colors, color) ? colors[color] : color)
