import { memo } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { VectorImage } from '@/platform/vectorImage'
import type { Theme } from '@/theme/types'
import { useTheme } from '@/theme/useTheme'
import { useIconSet } from './iconSet'

export interface IconBLKProps {
  name?: IconName | ''
  /** A colour, or its name in the palette. */
  color?: string
  size?: number | { width: number; height: number }
  mirrorX?: boolean
  mirrorY?: boolean
  isInverted?: boolean
  style?: StyleProp<ViewStyle>
}

/** Draws an icon in the partner's style. Nothing is drawn for a name that the partner's set lacks. */
export const IconBLK = memo(function IconBLK({
  name,
  color,
  size = 30,
  mirrorX = false,
  mirrorY = false,
  isInverted = false,
  style,
}: IconBLKProps) {
  const theme = useTheme()
  const { icons, isWhole } = useIconSet()
  const { width, height } = typeof size === 'number' ? { width: size, height: size } : size
  if (!name) return null

  const drawing = icons[name]
  // The drawing takes its place. A browser forgets a click when what the mouse went down on has gone.
  if (!drawing) return isWhole ? null : <View style={[{ width, height, pointerEvents: 'none' }, style]} />

  return (
    <VectorImage
      drawing={drawing}
      color={resolveColor(theme, color)}
      width={width}
      height={height}
      mirrorX={mirrorX || isInverted}
      mirrorY={mirrorY || isInverted}
      style={style}
    />
  )
})

function resolveColor({ colors, IconBLK }: Theme, color: string | undefined): string {
  if (color?.startsWith('#') || color === 'transparent') return color
  const palette: Partial<Record<string, string>> = colors
  return (color && palette[color]) || IconBLK.defaultColor
}
