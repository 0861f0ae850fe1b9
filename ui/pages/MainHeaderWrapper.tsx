import { cloneElement, useState, type ReactElement } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { nativeDriver } from '@/platform/motion'
import { SpaceForMainHeader } from './Layout'
import type { MainHeaderProps } from './MainHeader'

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

interface MainHeaderWrapperProps {
  mainHeader: ReactElement<MainHeaderProps>
  /** An animated scroll view or a list; with `withoutAnimation` any scroll view. */
  scrollView: ReactElement<{ onScroll?: ScrollListener }>
  /** The content starts below the header. */
  enableMainHeaderSpace?: boolean
  /** For a screen that moves other things with the scroll as well. */
  animatedValue?: Animated.Value
  /** The header's shadow does not follow the scroll. */
  withoutAnimation?: boolean
}

/** Pairs a header with the content that scrolls under it. */
export function MainHeaderWrapper(props: MainHeaderWrapperProps) {
  const { mainHeader, scrollView, enableMainHeaderSpace, withoutAnimation } = props
  const [ownValue] = useState(() => new Animated.Value(0))
  const offset = props.animatedValue ?? ownValue

  const followScroll = () =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: nativeDriver,
      listener: scrollView.props.onScroll,
    })

  return (
    <>
      {/* First for the tab key and screen readers, though it lies above the content. */}
      {withoutAnimation ? mainHeader : cloneElement(mainHeader, { animatedValue: offset })}
      {enableMainHeaderSpace && <SpaceForMainHeader />}
      {withoutAnimation ? scrollView : cloneElement(scrollView, { onScroll: followScroll() })}
    </>
  )
}
