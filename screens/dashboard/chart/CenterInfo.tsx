import { Pressable, StyleSheet, Text } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Moving } from '@/platform/motion/types'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK, type IconBLKProps } from '@/ui/icons/IconBLK'
import { useScreenSize } from '@/ui/useScreenSize'

/** A bold digit is so wide, measured by its height. */
const DIGIT = 0.58

interface CenterInfoProps {
  count: number
  /** What is counted, when it is one kind only. */
  caption?: string
  icon?: IconBLKProps
  diameter: number
  opacity: Moving
  accessibilityLabel: string
  onPress: () => void
}

/** The count in the middle of the rings; it leads to all the calls that they show. */
export function CenterInfo({ count, caption, icon, diameter, opacity, accessibilityLabel, onPress }: CenterInfoProps) {
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  const widest = (0.85 * diameter) / (DIGIT * String(count).length * fontScale)
  return (
    <MovingView opacity={opacity}>
      <Pressable
        role="button"
        aria-label={accessibilityLabel}
        testID="today_all"
        onPress={onPress}
        style={({ pressed }) => [
          styles.centre,
          { width: diameter, height: diameter, borderRadius: diameter / 2 },
          pressed && styles.pressed,
        ]}
      >
        {icon && <IconBLK {...icon} size={30} style={styles.icon} />}
        <Text style={[styles.count, { fontSize: Math.min(styles.count.fontSize, widest) }]}>{count}</Text>
        {caption && (
          <Text {...limitText(1.2)} style={styles.caption}>
            {caption}
          </Text>
        )}
      </Pressable>
    </MovingView>
  )
}

const makeStyles = ({ constants, CircularChart }: Theme) => {
  const theme = CircularChart.CenterInfo
  return StyleSheet.create({
    centre: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    pressed: { opacity: CircularChart.activeOpacity, backgroundColor: CircularChart.backgroundColorTouch },
    icon: { position: 'absolute', top: 21 },
    count: { ...theme.fontStyles, color: theme.colorNumber, fontSize: theme.fontSizeNumber },
    caption: {
      ...constants.fontNormal,
      position: 'absolute',
      bottom: 12,
      maxWidth: '70%', // the circle is narrow here
      color: theme.colorText,
      fontSize: theme.fontSizeText,
      lineHeight: 20,
      textAlign: 'center',
    },
  })
}
