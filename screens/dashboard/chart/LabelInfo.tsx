import { Pressable, StyleSheet, Text, View } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Moving } from '@/platform/motion/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import { colorsOfKinds, kinds } from './kinds'
import type { Kind, Place } from './plan'

const ICON = 30

interface LabelInfoProps {
  kind: Kind
  count: number
  /** How strong the count is: it comes slowly. */
  opacity: Moving
  onPress: () => void
}

/** How many calls of a kind there are; it leads to them. */
export function LabelInfo({ kind, count, opacity, onPress }: LabelInfoProps) {
  const texts = useTexts()
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  const { icon, caption } = kinds[kind]

  return (
    <Pressable
      role="button"
      aria-label={`${texts[caption]}, ${count}`}
      testID={`today_${kind}`}
      onPress={onPress}
      style={({ pressed }) => [styles.label, pressed && styles.pressed]}
    >
      <IconBLK name={icon} size={ICON} color={colorsOfKinds(theme)[kind]} style={styles.icon} />
      <Text style={[styles.caption, styles.indented]}>{texts[caption]}</Text>
      <MovingView opacity={opacity}>
        <Text style={[styles.caption, styles.indented, styles.count]}>{count}</Text>
      </MovingView>
    </Pressable>
  )
}

/** Says that there are none. */
export function LabelInfoEmpty({ kind, side }: { kind: Kind; side: Place['side'] }) {
  const texts = useTexts()
  const { CircularChart: theme } = useTheme()
  const styles = useStyles(makeStyles)

  return (
    <View style={[styles.label, styles.empty, side === 'right' && styles.atRight]}>
      <IconBLK name={kinds[kind].icon} size={ICON} color={theme.emptyColor} />
      <Text style={[styles.caption, styles.none, side === 'right' && styles.rightText]}>{texts[kinds[kind].none]}</Text>
    </View>
  )
}

const makeStyles = ({ constants, CircularChart: theme }: Theme) =>
  StyleSheet.create({
    label: { padding: 10, paddingLeft: 5, borderRadius: theme.borderRadius },
    pressed: { opacity: theme.activeOpacity, backgroundColor: theme.backgroundColorTouch },
    icon: { position: 'absolute', left: 5, top: 5 },
    caption: { ...constants.fontNormal, color: theme.color, fontSize: theme.fontSize, lineHeight: 20 },
    indented: { marginLeft: 32 },
    count: constants.fontBold,
    // Its icon stands above the caption, which is as high as that of a label with a count.
    empty: { marginTop: -25, paddingTop: 5 },
    atRight: { alignItems: 'flex-end' },
    none: { color: theme.colorEmpty },
    rightText: { textAlign: 'right' },
  })
