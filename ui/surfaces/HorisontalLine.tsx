/*
 * Draws the lines that part rows and blocks: a plain one, a thick one, and one with an icon in the
 * middle that is put together from two plain ones. Heights and colours come from the theme unless
 * a colour is passed, which goes through pickColor and so may be a palette name.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { pickColor } from '../texts/pickColor'

interface HorisontalLineProps {
  /** The thick bar between two blocks of a screen. */
  large?: boolean
  color?: string
  leftRightMargin?: boolean
  marginLeft?: number
  marginTop?: number
  marginBottom?: number
}

export const HorisontalLine = memo(function HorisontalLine({
  large,
  color,
  leftRightMargin,
  marginLeft = 0,
  marginTop,
  marginBottom,
}: HorisontalLineProps) {
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  // The margins on the left add up: a marginLeft of 10 with a containerPadding of 16 gives 26. The
  // right one comes from leftRightMargin alone.
  const look = {
    marginLeft: marginLeft + (leftRightMargin ? theme.constants.containerPadding : 0),
    marginRight: leftRightMargin ? theme.HorisontalLine.leftRightMargin : 0,
    marginTop,
    marginBottom,
  }
  return (
    <View
      style={[
        styles.line,
        large && styles.large,
        look,
        color ? { backgroundColor: pickColor(theme, color) } : undefined,
      ]}
    />
  )
})

/** A line with an icon in its middle. */
export function HorisontalLineWithIcon({ icon, leftRightMargin }: { icon: Icon; leftRightMargin?: boolean }) {
  const styles = useStyles(makeStyles)
  return (
    <View style={[styles.withIcon, leftRightMargin && styles.sides]}>
      <View style={styles.half}>
        <HorisontalLine />
      </View>
      <IconBLK size={30} color="MIST10" {...icon} />
      <View style={styles.half}>
        <HorisontalLine />
      </View>
    </View>
  )
}

/**
 * withIcon has no height, so the row takes no room in the layout and an icon of 30 reaches 15
 * above and 15 below it.
 */
const makeStyles = ({ HorisontalLine: theme }: Theme) =>
  StyleSheet.create({
    line: { height: 1, backgroundColor: theme.borderColor },
    large: { height: theme.largeHeight, borderRadius: theme.borderRadius },
    withIcon: { height: 0, flexDirection: 'row', alignItems: 'center' },
    sides: { paddingHorizontal: theme.leftRightMargin },
    half: { flex: 1 },
  })
