import { useContext } from 'react'
import { useWindowDimensions } from 'react-native'
import { SafeAreaInsetsContext, initialWindowMetrics } from 'react-native-safe-area-context'
import { appWidth } from '@/platform/page'
import { textScale } from '@/platform/look'

const SMALL_WIDTH = 350
const BIG_HEIGHT = 650

/** How far below the header lists show their pull-to-refresh spinner. */
const SPINNER_OFFSET = 105

const NO_INSETS = { top: 0, bottom: 0, left: 0, right: 0 }

/** The part of the window that the app is drawn in. Every width and height comes from here, never from the window. */
export function useScreenSize() {
  const window = useWindowDimensions()
  const insets = useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? NO_INSETS
  const width = appWidth(window.width)

  return {
    width,
    height: window.height,
    /** How much bigger than normal the user wants texts: widths that hold a text grow with it. */
    fontScale: window.fontScale * textScale,
    isSmallScreen: width < SMALL_WIDTH,
    isBigScreen: window.height >= BIG_HEIGHT,
    /** The strip above every screen header that the system's status bar covers. */
    headerPadding: insets.top,
    /** The strip at the lower edge that the system keeps for its gestures; 0 on a screen without a notch. */
    bottomInset: insets.bottom,
    progressViewOffset: SPINNER_OFFSET + insets.top,
  }
}

export const useHeaderPadding = () => useScreenSize().headerPadding
