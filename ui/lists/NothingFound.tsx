/*
 * Fills the place of rows that aren't there with a centred block: an icon, a title, a text and a
 * button, of which only the title needs no prop. The title and text are also joined into one
 * notice for useSpokenNotice, whose result is spread on the block. The space above it is a share
 * of the screen's height, which the caller can shift with topPadding.
 */
import { memo, type ComponentProps } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSpokenNotice } from '@/platform/dialog'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { WhiteButton } from '../buttons/WhiteButton'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { useScreenSize } from '../useScreenSize'

/** How far down the screen the block begins. On a short one it would lie below what is seen. */
const TOP = 0.2
const TOP_ON_SHORT_SCREEN = 0.05

interface NothingFoundProps {
  /** Without one: the words for an empty search. */
  title?: string
  text?: string
  /**
   * Drawn at size 90 unless it brings a size of its own, as its props are spread later.
   */
  icon?: Icon
  /**
   * A width given here has no effect: the theme's width is set after these props.
   */
  button?: ComponentProps<typeof WhiteButton>
  /**
   * Added to the share of the height, and may be negative. On a big screen 800 high the block
   * begins at 160; with -100 at 60, and with -200 at 0, not above the edge.
   */
  topPadding?: number
  bottomPadding?: number
  gray?: boolean
}

/** The empty result of a list or a search. Whoever can't see it hears it. */
export const NothingFound = memo(function NothingFound({
  title: givenTitle,
  text,
  icon,
  button,
  topPadding = 0,
  bottomPadding = 0,
  gray,
}: NothingFoundProps) {
  const texts = useTexts()
  const { NothingFound: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { height, isBigScreen } = useScreenSize()
  // Only a missing title gets the standard words; an empty string is kept as it is.
  const title = givenTitle ?? texts.RESULTS_NOT_FOUND
  // The filter drops a missing text, so that a lone title is spoken without ". " behind it.
  const spoken = useSpokenNotice([title, text].filter(Boolean).join('. '))
  const top = height * (isBigScreen ? TOP : TOP_ON_SHORT_SCREEN)

  return (
    <View
      {...spoken}
      style={[
        styles.block,
        gray && styles.gray,
        { paddingTop: Math.max(0, top + topPadding), paddingBottom: bottomPadding },
      ]}
    >
      {icon && <IconBLK size={90} {...icon} />}
      <Text style={[styles.title, icon && styles.titleBelowIcon]}>{title}</Text>
      {text && <Text style={[styles.text, button && styles.textAboveButton]}>{text}</Text>}
      {button && <WhiteButton {...button} width={theme.buttonWidth} />}
    </View>
  )
})

const makeStyles = ({ constants, NothingFound: theme }: Theme) =>
  StyleSheet.create({
    block: {
      flexGrow: 1,
      alignItems: 'center',
      paddingHorizontal: theme.containerPaddingLeftRight,
      backgroundColor: theme.backgroundColor,
    },
    gray: { backgroundColor: theme.backgroundColorGray },
    title: {
      ...theme.titleFontWeight,
      paddingBottom: theme.titlePaddingBottom,
      color: theme.titleColor,
      fontSize: theme.titleFontSize,
      textAlign: 'center',
    },
    titleBelowIcon: { paddingTop: theme.titlePaddingTop },
    text: {
      ...constants.fontNormal,
      color: theme.textColor,
      fontSize: theme.textFontSize,
      lineHeight: 22,
      textAlign: 'center',
    },
    textAboveButton: { paddingBottom: theme.textPaddingBottom },
  })
