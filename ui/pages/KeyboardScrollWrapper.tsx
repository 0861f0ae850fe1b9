/*
 * Wraps a form's content in a scroll view that makes room for the keyboard, each platform in its
 * own way. The parent steers the scrolling through a small handle, and other scroll view props
 * pass through to the inner view.
 */
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { Keyboard, KeyboardAvoidingView, StyleSheet, type ScrollView, type ScrollViewProps } from 'react-native'
import { isAndroid, isIos, platform } from '@/platform/look'
import { FollowedScrollView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useKeyboardShown } from '../useKeyboardShown'
import { useScreenSize } from '../useScreenSize'

/**
 * Counts on Android alone: without a `behavior` the avoiding view makes no room, so the offset has
 * nothing to add to.
 */
const GAP_OVER_KEYBOARD = 10

/** A browser would take every scroll for a drag, also the one that brings the field in sight. */
const dismissOnDrag: ScrollViewProps =
  platform === 'web' ? { onTouchMove: Keyboard.dismiss } : { keyboardDismissMode: 'on-drag' }

export interface KeyboardScrollHandle {
  scrollToPosition: (x: number, y: number) => void
  scrollToEnd: (animated?: boolean) => void
}

export interface KeyboardScrollWrapperProps extends Omit<ScrollViewProps, 'children'> {
  ref?: Ref<KeyboardScrollHandle>
  content: ReactNode
  noRight?: boolean
  /** The content starts under a translucent header. */
  withOpacityNav?: boolean
}

/** The scroll view of a form: the field in use stays above the keyboard. */
export function KeyboardScrollWrapper({
  ref,
  content,
  noRight,
  withOpacityNav,
  contentContainerStyle,
  ...scrollView
}: KeyboardScrollWrapperProps) {
  const styles = useStyles(makeStyles)
  const { bottomInset } = useScreenSize()
  // While the keyboard is open, a tap on the iOS status bar must not carry the form away from the
  // field in use.
  const isKeyboardShown = useKeyboardShown()
  const scroll = useRef<ScrollView>(null)

  // The parent gets these two methods, not the scroll view itself. Both read the ref when they are
  // called, so the empty dependency list never leaves them with an old view, and before mounting
  // they do nothing.
  useImperativeHandle(
    ref,
    () => ({
      scrollToPosition: (x, y) => scroll.current?.scrollTo({ x, y }),
      scrollToEnd: animated => scroll.current?.scrollToEnd({ animated }),
    }),
    [],
  )

  // Order matters in the props below: the caller's props come after the defaults and can replace
  // them, but `ref` and the merged content style come last, or the handle and the built-in
  // paddings would be lost. With `withOpacityNav` a negative margin and an equal padding cancel
  // out: at a height of 50 the frame starts 50 higher and the content 50 lower within it.
  return (
    // iOS has its own way, `automaticallyAdjustKeyboardInsets`; both together would make room twice.
    <KeyboardAvoidingView
      behavior={isAndroid ? 'padding' : undefined}
      keyboardVerticalOffset={GAP_OVER_KEYBOARD}
      style={[styles.fill, withOpacityNav && styles.reachesUp]}
    >
      <FollowedScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        {...dismissOnDrag}
        scrollsToTop={!isKeyboardShown}
        showsVerticalScrollIndicator={!(isIos && bottomInset > 0)}
        {...scrollView}
        ref={scroll}
        contentContainerStyle={[
          styles.content,
          !noRight && styles.right,
          withOpacityNav && styles.underHeader,
          contentContainerStyle,
        ]}
      >
        {content}
      </FollowedScrollView>
    </KeyboardAvoidingView>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    content: { flexGrow: 1 },
    right: { paddingRight: constants.containerPadding },
    reachesUp: { marginTop: -constants.navigatorHeight },
    underHeader: { paddingTop: constants.navigatorHeight },
  })
