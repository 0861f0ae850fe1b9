import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { IconBLK } from './IconBLK'
import type { Icon } from './icons'

interface SerialIconsProps {
  /** The lowest first. */
  icons: Icon[]
  size?: number
  style?: StyleProp<ViewStyle>
}

/** Several icons drawn over each other as one. */
export function SerialIcons({ icons, size = 100, style }: SerialIconsProps) {
  return (
    <View style={style}>
      {icons.map(({ name, color }, index) => (
        <View key={name} style={index > 0 && styles.above}>
          <IconBLK name={name} color={color} size={size} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ above: { position: 'absolute', top: 0, left: 0 } })
