/*
 * Draws bars in place of content that is still loading, either as a block within a screen or as a
 * filled screen of their own. The screen version builds on the block and pads the sides itself, so
 * it switches the block's side margins off; otherwise the bars would be indented twice.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { Skeleton } from './Skeletons'

/** The placeholder of cards, editors and settings; `content` stands above its bars. */
export function LoadingWait({ content }: { content?: ReactNode }) {
  // `content` gets the side padding as well, while `contentPadding` comes between it and the bars.
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.screen}>
      {content}
      <View style={styles.lines}>
        <LoadingLines disableLeftRightPadding />
      </View>
    </View>
  )
}

/**
 * `top` and `bottom` are margins around the whole group; the distance between the bars is the
 * theme's.
 */
interface LoadingLinesProps {
  top?: number
  bottom?: number
  disableLeftRightPadding?: boolean
}

/** Three grey bars. */
export function LoadingLines({ top, bottom, disableLeftRightPadding }: LoadingLinesProps) {
  const styles = useStyles(makeStyles)
  return (
    <Skeleton>
      <View style={[styles.bars, !disableLeftRightPadding && styles.sides, { marginTop: top, marginBottom: bottom }]}>
        <View style={[styles.bar, styles.first]} />
        <View style={[styles.bar, styles.second]} />
        <View style={[styles.bar, styles.third]} />
      </View>
    </Skeleton>
  )
}

/**
 * The bars' widths are shares of the group: when that is 300 wide, they measure 150, 78 and 120.
 */
const makeStyles = ({ constants, LoadingWait, LoadingLines }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, paddingHorizontal: LoadingWait.leftRightPadding },
    lines: { paddingTop: LoadingWait.contentPadding },
    bars: { gap: LoadingLines.separateHeight },
    sides: { marginHorizontal: constants.containerPadding },
    bar: {
      height: LoadingLines.lineHeight,
      borderRadius: LoadingLines.borderRadius,
      backgroundColor: LoadingLines.backgroundColor,
    },
    first: { width: '50%' },
    second: { width: '26%' },
    third: { width: '40%' },
  })
