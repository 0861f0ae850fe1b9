/*
 * Draws a title row with icon and texts at the left and an element of the caller's at the right.
 * Title and left icon lie in a Pressable that only reports taps, while the right element stands
 * beside it, so pressing that is not reported as a tap on the title.
 */
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { isOneWord, oneLine } from './fittedText'

interface PopupTitleProps {
  children?: string
  leftIcon?: Icon
  /** As a rule a `TouchableIcon`. */
  rightIcon?: ReactElement | null
  /** Shown under the title. */
  bottomContent?: ReactElement | null
  top?: number
  /**
   * Comes on top of the containerPadding that the row already leaves below itself.
   */
  bottom?: number
  /**
   * Drops the whole raised style: besides the margin of -7 above, also the 10 at the left and the
   * fixed height.
   */
  withoutTopMargin?: boolean
  disableLeftRightPadding?: boolean
  /** The whole title unless this is above 0. */
  numberOfLines?: number
  /** A tap on the title is only reported. */
  analyticsEvent?: () => void
}

/** The title row of cards and sheets. */
export function PopupTitle(props: PopupTitleProps) {
  const { children, leftIcon, rightIcon, bottomContent, top, bottom, numberOfLines } = props
  const styles = useStyles(makeStyles)

  // For a title of one word oneLine takes over and numberOfLines counts for nothing. The key makes
  // a new Text whenever the title changes, so nothing of the old one's state is kept. The
  // Pressable itself stays out of focus, which leaves the heading to be reached on its own.
  return (
    <View style={[styles.outer, { marginTop: top, marginBottom: bottom }]}>
      <View style={[styles.row, !props.disableLeftRightPadding && styles.sides]}>
        <Pressable accessible={false} tabIndex={-1} onPress={props.analyticsEvent} style={styles.titleArea}>
          {leftIcon && <IconBLK size={30} {...leftIcon} style={styles.leftIcon} />}
          <View style={styles.texts}>
            {children ? (
              <Text
                key={children}
                role="heading"
                {...(isOneWord(children) ? oneLine(children) : { numberOfLines, ...limitText(1.5) })}
                style={styles.title}
              >
                {children}
              </Text>
            ) : null}
            {bottomContent}
          </View>
        </Pressable>
        {rightIcon && <View style={!props.withoutTopMargin && styles.raised}>{rightIcon}</View>}
      </View>
    </View>
  )
}

const makeStyles = ({ constants, PopupTitle: theme, TouchableIcon }: Theme) =>
  StyleSheet.create({
    outer: { width: '100%' },
    row: { flexDirection: 'row', marginBottom: constants.containerPadding },
    sides: { marginHorizontal: constants.containerPadding },
    titleArea: { flex: 1, flexDirection: 'row' },
    leftIcon: { marginTop: -2, marginRight: 10 },
    texts: { flex: 1 },
    title: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize },
    raised: { marginTop: -7, marginLeft: 10, height: TouchableIcon.size },
  })
