import { BlurView } from 'expo-blur'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useReduceTransparency } from '@/platform/reduceTransparency'
import { colorWithOpacity } from '@/theme/colors'
import { useTheme } from '@/theme/useTheme'

interface BlurredBackgroundProps {
  /** Lies thinly over the blur, and whole where the user wants no see-through surfaces. */
  color: string
  style?: StyleProp<ViewStyle>
}

/** Fills its parent with a blurred picture of what lies behind. */
export function BlurredBackground({ color, style }: BlurredBackgroundProps) {
  const { colorScheme } = useTheme()
  const isSolid = useReduceTransparency()
  const place = [StyleSheet.absoluteFill, style]

  if (isSolid) return <View style={[place, { backgroundColor: color }]} />
  return (
    <BlurView tint={colorScheme} intensity={40} style={place}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colorWithOpacity(color, 75) }]} />
    </BlurView>
  )
}
