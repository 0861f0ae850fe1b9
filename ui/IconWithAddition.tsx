import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from './icons'
import { SerialIcons } from './SerialIcons'

const SIZE = 90

/** Each badge is a sign on its own ground. */
const BADGES = {
  delete: ['circle_background', 'delete_supplemented'],
  error: ['circle_background', 'cross_supplemented'],
  switcher: ['swithcer_background', 'switcher_inner'],
} as const

export type Addition = keyof typeof BADGES

interface IconWithAdditionProps {
  /** Several icons are drawn over each other. */
  mainIcon: Icon | Icon[]
  /** The badge at the lower right corner. */
  addition?: Addition
}

/** The big icon of an empty or failed screen. */
export const IconWithAddition = memo(function IconWithAddition({ mainIcon, addition }: IconWithAdditionProps) {
  const { colors, IconWithAddition: theme } = useTheme()
  const icons = Array.isArray(mainIcon) ? mainIcon : [mainIcon]
  const size = !Array.isArray(mainIcon) && typeof mainIcon.size === 'number' ? mainIcon.size : SIZE
  const [ground, sign] = addition ? BADGES[addition] : []

  return (
    <View>
      <SerialIcons icons={icons} size={size} />
      {addition && (
        <View style={styles.badge}>
          <SerialIcons
            size={size}
            icons={[
              { name: ground, color: theme.additionBackgroundColor },
              { name: sign, color: colors.WHITE },
            ]}
          />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({ badge: { position: 'absolute', right: 0, bottom: 0 } })
