/*
 * Shows a centred notice made of an icon, a heading, texts and an optional button. The exported
 * component only decides whether a scroll view goes around it, and `Notice` draws it from the
 * remaining props. `memo` compares the props shallowly, so an icon or button object created anew
 * on each render makes the notice render again.
 */
import { memo, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View, type ScrollViewProps } from 'react-native'
import { useSpokenNotice } from '@/platform/dialog'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { WhiteButton } from '../buttons/WhiteButton'
import type { Icon } from '../icons/icons'
import { IconWithAddition, type Addition } from '../icons/IconWithAddition'
import { PCenter } from '../texts/Typography'
import { useScreenSize } from '../useScreenSize'

/**
 * Kept free beside the button, in addition to the content padding: on a screen 400 wide with a
 * padding of 20 the button gets 400 - 100 - 40 = 260.
 */
const BUTTON_SIDES = 100

export interface NoContentScreenProps {
  pageTitle: string
  /**
   * Should be a plain string when `isAlert` is set, because it is then joined into the spoken
   * sentence as text.
   */
  mainText: ReactNode
  additionalText?: ReactNode
  /** Stands under the texts. */
  additionalContent?: ReactNode
  /** Several icons are drawn over each other; one may have a badge. Without any: a red cross. */
  icon?: (Icon & { addition?: Addition }) | Icon[]
  /**
   * Without a `testID` the button answers to `notice-button`.
   */
  button?: { title: string; onPress?: () => void; testID?: string }
  withScrollView?: boolean
  /** It tells of a failure: screen readers say it as soon as it is there. */
  isAlert?: boolean
  /** It stands below other content of a list, on the ground of that list. */
  isInList?: boolean
  /** Asks for the scroll view as well. */
  refreshControlForScroll?: ScrollViewProps['refreshControl']
  /**
   * Works only where there is a scroll view, and doesn't bring one along by itself.
   */
  onScrollBeginDragForScroll?: ScrollViewProps['onScrollBeginDrag']
}

/** What a screen shows in place of its content. */
export const NoContentScreen = memo(function NoContentScreen({
  withScrollView,
  refreshControlForScroll,
  onScrollBeginDragForScroll,
  ...notice
}: NoContentScreenProps) {
  // Has to stay above the early return: hooks must run in the same order on every render, even if
  // the scroll view comes or goes.
  const styles = useStyles(makeStyles)
  // A refresh control needs something to pull, so it brings the scroll view even without
  // `withScrollView`.
  if (!withScrollView && !refreshControlForScroll) return <Notice {...notice} />

  return (
    <ScrollView
      refreshControl={refreshControlForScroll}
      onScrollBeginDrag={onScrollBeginDragForScroll}
      style={styles.scroll}
      contentContainerStyle={styles.scrollContent}
    >
      <Notice {...notice} />
    </ScrollView>
  )
})

function Notice(props: NoContentScreenProps) {
  const { pageTitle, mainText, additionalText, additionalContent, icon, button, isInList, isAlert } = props
  const { colors, constants, NoContentScreen: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  // Heading and text become one sentence, such as `No connection. Try again later`. The hook is
  // called for ordinary notices too, as it can't be skipped between renders.
  const spoken = useSpokenNotice(isAlert ? [pageTitle, mainText].join('. ') : '')

  // A badge is taken from a single icon only, never from a list of them. In a list the notice has
  // no ground of its own, so the rim gets no colour from here either. Without a button the block
  // gets a top margin; as it is centred, it moves down by half of that, 10 for a margin of 20.
  return (
    <View {...spoken} testID="notice" style={[styles.screen, isInList && styles.inList]}>
      <View style={[styles.block, !button && styles.lower]}>
        {icon ? (
          <IconWithAddition
            mainIcon={Array.isArray(icon) ? icon : [icon]}
            addition={Array.isArray(icon) ? undefined : icon.addition}
            rimColor={isInList ? undefined : theme.backgroundColor}
          />
        ) : (
          <IconWithAddition mainIcon={{ name: 'cross_big', size: theme.iconSize, color: colors.ERROR }} />
        )}
        <Text role="heading" aria-level={2} style={styles.title}>
          {pageTitle}
        </Text>
        <PCenter>{mainText}</PCenter>
        {additionalText && <PCenter>{additionalText}</PCenter>}
        {additionalContent}
        {button && (
          <WhiteButton
            text={button.title}
            onPress={button.onPress}
            testID={button.testID ?? 'notice-button'}
            width={width - BUTTON_SIDES - 2 * constants.contentPadding}
          />
        )}
      </View>
    </View>
  )
}

/**
 * `flexGrow` on both the scroll content and the notice lets a short one fill the height and stand
 * in the middle, while a long one grows past it and scrolls. `inList` must follow `screen` in the
 * style list for its transparent ground to win.
 */
const makeStyles = ({ constants, NoContentScreen: theme }: Theme) =>
  StyleSheet.create({
    scroll: { flex: 1, backgroundColor: theme.backgroundColor },
    scrollContent: { flexGrow: 1 },
    screen: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 2 * constants.containerPadding,
      backgroundColor: theme.backgroundColor,
    },
    inList: { paddingVertical: constants.contentPadding, backgroundColor: 'transparent' },
    block: { alignItems: 'center' },
    lower: { marginTop: constants.contentPadding },
    title: {
      ...theme.fontStylesH1,
      marginTop: theme.marginTopH1,
      marginBottom: theme.marginBottomH1,
      color: theme.colorH1,
      fontSize: theme.fontSizeH1,
      lineHeight: theme.lineHeightH1,
      textAlign: 'center',
    },
  })
