import { StyleSheet, View } from 'react-native'
import { IconBLK } from './IconBLK'
import type { Icon } from './icons'

interface SerialIconsProps {
  /** The lowest first. */
  icons: Icon[]
  size?: number
}

/** Several icons drawn over each other as one. */
export function SerialIcons({ icons, size = 100 }: SerialIconsProps) {
  return (
    <View>
      {icons.map(({ name, color }, index) => (
        <View key={name} style={index > 0 && styles.above}>
          <IconBLK name={name} color={color} size={size} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ above: { position: 'absolute', top: 0, left: 0 } })
