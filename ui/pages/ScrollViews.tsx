import type { Ref } from 'react'
import {
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native'
import { isIos } from '@/platform/look'
import { FollowedScrollView } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'
import { PullToRefresh } from './PullToRefresh'

/** Often enough to follow the finger. */
const FRAME_MS = 16

/** The scroll view of a page; its content passes under the header above it. */
export function ScrollViewWrapper({
  children,
  ref,
  contentContainerStyle,
  ...scrollView
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const styles = useStyles(makeStyles)
  const { bottomInset } = useScreenSize()
  const hasNotch = isIos && bottomInset > 0
  return (
    <FollowedScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={!hasNotch}
      scrollEventThrottle={FRAME_MS}
      {...scrollView}
      contentContainerStyle={[styles.grow, contentContainerStyle]}
      style={[styles.underHeader, scrollView.style]}
    >
      <View style={styles.belowHeader}>{children}</View>
    </FollowedScrollView>
  )
}

interface RefreshScrollViewProps extends Pick<ScrollViewProps, 'children' | 'onScroll' | 'style' | 'testID'> {
  ref?: Ref<ScrollView>
  /** Room above the content; that of the screen header unless given. */
  progressViewOffset?: number
  refreshing?: boolean
  onRefresh?: () => void
}

export function RefreshScrollView(props: RefreshScrollViewProps) {
  const { progressViewOffset, refreshing = false, onRefresh, children, ...scrollView } = props
  const { MainHeader } = useTheme()
  const { headerPadding } = useScreenSize()
  const top = progressViewOffset ?? MainHeader.height + headerPadding

  return (
    <FollowedScrollView
      {...scrollView}
      scrollEventThrottle={FRAME_MS}
      contentContainerStyle={{ paddingTop: top }}
      refreshControl={
        onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={top} />
      }
    >
      {children}
    </FollowedScrollView>
  )
}

interface TitleSwitchScrollViewProps extends RefreshScrollViewProps {
  /** Whether the title is switched now, and how it is told that it should change. */
  large?: boolean
  changeTitle?: (large: boolean) => void
}

/** Tells when its content leaves the top and when it is back there. */
export function TitleSwitchScrollView({ large, changeTitle, onScroll, ...scrollView }: TitleSwitchScrollViewProps) {
  function followScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = event.nativeEvent.contentOffset
    if (y > 1 && !large) changeTitle?.(true)
    if (y < 1 && large) changeTitle?.(false)
    onScroll?.(event)
  }

  // Only a plain function can be called: an `Animated.event` goes on as it is.
  return <RefreshScrollView {...scrollView} onScroll={changeTitle ? followScroll : onScroll} />
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    grow: { flexGrow: 1 },
    underHeader: { marginTop: -constants.navigatorHeight },
    belowHeader: { flex: 1, paddingTop: constants.navigatorHeight },
  })
