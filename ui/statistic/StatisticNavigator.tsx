/*
 * Draws two tabs of equal width on a common track and reports presses to the parent. It keeps no
 * state: the marked tab follows from `selected`, so a press changes nothing on screen until the
 * parent passes a new value. Titles and handlers are matched by position.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

interface StatisticNavigatorProps {
  /**
   * Exactly two, since there are just two handlers to go with them.
   */
  titles: readonly [string, string]
  /** 0 or 1; any other number marks neither. */
  selected: number
  /**
   * Called on each press, even if its tab is already the selected one. Without a handler the tab
   * is still drawn, but pressing it leads nowhere.
   */
  onPress1?: () => void
  onPress2?: () => void
  disableLeftRightPadding?: boolean
  topPadding?: number
  bottomPadding?: number
}

/** A switch between two views. */
export function StatisticNavigator(props: StatisticNavigatorProps) {
  const { titles, selected, disableLeftRightPadding, topPadding = 0, bottomPadding = 0 } = props
  const styles = useStyles(makeStyles)
  // Same order as `titles`: index 0 calls `onPress1`, index 1 calls `onPress2`.
  const actions = [props.onPress1, props.onPress2]
  // The pressed style comes last, so its background shows on the selected tab too. The index can
  // serve as a key because the tabs are never added, removed or reordered by themselves.
  return (
    <View role="tablist" style={{ paddingTop: topPadding, paddingBottom: bottomPadding }}>
      <View style={[styles.track, !disableLeftRightPadding && styles.sides]}>
        {titles.map((title, index) => (
          <Pressable
            key={index}
            role="tab"
            aria-selected={index === selected}
            onPress={actions[index]}
            style={({ pressed }) => [styles.segment, index === selected && styles.selected, pressed && styles.pressed]}
          >
            <Text style={[styles.title, index === selected && styles.titleSelected]}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * `flex: 1` gives both segments half of the track whatever their titles' lengths, and the padding
 * of 2 leaves a rim of the track visible around them.
 */
const makeStyles = ({ constants, StatisticNavigator: theme }: Theme) =>
  StyleSheet.create({
    track: {
      minHeight: theme.height,
      flexDirection: 'row',
      padding: 2,
      borderRadius: theme.borderRadius,
      backgroundColor: theme.backgroundColor,
    },
    sides: { marginHorizontal: constants.containerPadding },
    segment: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme.buttonBorderRadius,
      backgroundColor: theme.backgroundColorEmpty,
    },
    selected: { backgroundColor: theme.backgroundColorSelected },
    pressed: { backgroundColor: theme.backgroundColorTouch },
    title: {
      ...theme.fontStyles,
      color: theme.textColor,
      fontSize: theme.fontSize,
      textAlign: 'center',
      textTransform: theme.textTransform,
    },
    titleSelected: { color: theme.textColorSelected },
  })
