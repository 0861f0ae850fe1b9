import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from './icons'
import { SerialIcons } from './SerialIcons'

const SIZE = 90

/** Around a badge's ground, as parts of the icon: the icon's own lines end before it. */
const ROUND_RIM = { left: 0.475, top: 0.475, width: 0.55, height: 0.55 }
const LONG_RIM = { left: 0.44, top: 0.56, width: 0.58, height: 0.38 }

/** Each badge is a sign on its own ground. */
const BADGES = {
  delete: { ground: 'circle_background', sign: 'delete_supplemented', rim: ROUND_RIM },
  error: { ground: 'circle_background', sign: 'cross_supplemented', rim: ROUND_RIM },
  switcher: { ground: 'swithcer_background', sign: 'switcher_inner', rim: LONG_RIM },
} as const

export type Addition = keyof typeof BADGES

interface IconWithAdditionProps {
  /** Several icons are drawn over each other. */
  mainIcon: Icon | Icon[]
  /** The badge at the lower right corner. */
  addition?: Addition
  /** The ground that the icon stands on, where it is not the screen's. */
  rimColor?: string
}

/** The big icon of an empty or failed screen. */
export const IconWithAddition = memo(function IconWithAddition({
  mainIcon,
  addition,
  rimColor,
}: IconWithAdditionProps) {
  const { colors, IconWithAddition: theme } = useTheme()
  const icons = Array.isArray(mainIcon) ? mainIcon : [mainIcon]
  const size = !Array.isArray(mainIcon) && typeof mainIcon.size === 'number' ? mainIcon.size : SIZE
  const badge = addition && BADGES[addition]

  return (
    <View>
      <SerialIcons icons={icons} size={size} />
      {badge && (
        <View style={styles.badge}>
          <View style={[styles.rim, scale(badge.rim, size), { backgroundColor: rimColor ?? colors.BACKGROUND }]} />
          <SerialIcons
            size={size}
            icons={[
              { name: badge.ground, color: theme.additionBackgroundColor },
              { name: badge.sign, color: colors.WHITE },
            ]}
          />
        </View>
      )}
    </View>
  )
})

const scale = ({ left, top, width, height }: typeof ROUND_RIM, size: number) => ({
  left: left * size,
  top: top * size,
  width: width * size,
  height: height * size,
})

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 0, bottom: 0 },
  rim: { position: 'absolute', borderRadius: 100 },
})
