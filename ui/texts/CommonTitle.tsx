/*
 * Draws a heading with an optional smaller line below and an optional icon at the right. The same
 * content goes into a plain View or, when there is something to run on a press, into a Pressable,
 * so both look alike until pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { WholeText } from './keepTogether'
import { pickColor } from './pickColor'

interface CommonTitleProps {
  children: string
  color?: string
  /** A smaller line under the title. */
  smallText?: string
  paddingTop?: number
  paddingBottom?: number
  disableLeftRightPadding?: boolean
  onPress?: () => void
  icon?: Icon
  testID?: string
  /**
   * Read out in place of the title, and like testID used only when onPress is given.
   */
  accessibilityLabel?: string
}

/** The title of a block of rows. */
export function CommonTitle(props: CommonTitleProps) {
  const { children, color, smallText, paddingTop, paddingBottom, disableLeftRightPadding, onPress, icon } = props
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  // With ?? a distance of 0 is kept; only a missing one falls back to the theme.
  const distances = {
    paddingTop: paddingTop ?? theme.CommonTitle.paddingTop,
    paddingBottom: paddingBottom ?? theme.CommonTitle.paddingBottom,
    paddingHorizontal: disableLeftRightPadding ? 0 : theme.constants.containerPadding,
  }

  // Built once for both wrappers. The texts take all the free width, which holds the icon at the
  // right edge, and the icon's own size wins over 30.
  const content = (
    <>
      <View style={styles.texts}>
        <WholeText
          role="heading"
          aria-level={2}
          {...limitText(1.5)}
          style={[styles.title, color ? { color: pickColor(theme, color) } : undefined]}
        >
          {children}
        </WholeText>
        {smallText ? <Text style={styles.smallText}>{smallText}</Text> : null}
      </View>
      {icon && <IconBLK size={30} {...icon} />}
    </>
  )
  if (!onPress) return <View style={[styles.row, distances]}>{content}</View>
  // The label stands for everything inside the button, so smallText is not read out unless
  // accessibilityLabel holds it too.
  return (
    <Pressable
      role="button"
      aria-label={props.accessibilityLabel ?? children}
      testID={props.testID}
      onPress={onPress}
      style={({ pressed }) => [styles.row, distances, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const makeStyles = ({ constants, CommonTitle: theme }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start' },
    pressed: { opacity: 0.2 },
    texts: { flex: 1, gap: 10 },
    title: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize, lineHeight: 28 },
    smallText: {
      ...constants.fontNormal,
      color: theme.smallTextColor,
      fontSize: theme.smallTextSize,
      lineHeight: 16,
    },
  })
