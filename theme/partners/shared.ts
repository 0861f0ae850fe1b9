/*
 * Building blocks for the partner looks: font changes, call colours and section pieces. The plain
 * values are computed once on loading from the default constants, so a look's own font override
 * doesn't alter them. The functions take a finished source instead, and so follow each look's
 * colours and shadows.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import { defaultConstants, type FontStyle } from '../constants'
import type { ThemeSource } from '../sections/source'
import { iosShadow, shadowStyle } from '../shadows'

/**
 * Wraps a font as a partial text style, so merging it changes the face and leaves the size.
 */
const face = (fontStyle: FontStyle) => ({ fontStyle })

/** Changes of a text style's face. */
export const faces = {
  black: face(defaultConstants.fontBlack),
  heavy: face(defaultConstants.fontHeavy),
  bold: face(defaultConstants.fontBold),
  semiBold: face(defaultConstants.fontSemiBold),
  medium: face(defaultConstants.fontMedium),
  normal: face(defaultConstants.fontNormal),
}

/**
 * The heaviest title face is heavy on iOS and black on Android.
 */
const titleFace = isIos ? faces.heavy : faces.black

export const heavyTitles = { main: titleFace, subtitle: titleFace, navBar: titleFace, empty: faces.bold }

/**
 * Spread this first in customColors; a later key of the same name then wins.
 */
export const callColors = { OUTGOING: '#23b4e2', INCOMING: '#00985f', MISSED: '#f04043' }

export const tabBarShadow = ({ constants }: ThemeSource) =>
  shadowStyle(constants.iosShadows.tabBar, constants.androidShadows.tabBar)

/**
 * The iOS part is made here from ELEVATED_CONTENT and ignores constants.iosShadows, so zeroing
 * those constants removes the Android elevation but not this shadow.
 */
export const whiteButtonShadow = ({ colors, constants }: ThemeSource) =>
  shadowStyle(iosShadow(2, 4, colors.ELEVATED_CONTENT, 0.15), constants.androidShadows.elevationSmall)

/** For a yellow accent: words in it, or in white on it, can't be read. */
export const darkWords = ({ colors }: ThemeSource) => ({
  NavButton: { textColor: colors.TEXT },
  LeftBackButton: { iconColorActive: colors.TEXT },
  TabSwitcher: { AndroidTab: { activeTextColor: colors.TEXT }, IosTab: { activeTextColor: colors.TEXT } },
})

/** The year's summary on a light ground; the main one is dark. */
export const lightSwiper = ({ colors }: ThemeSource) => ({
  backgroundColorInfoBlock: colors.WHITE,
  backgroundColorButton: colorWithOpacity(colors.WHITE, 50),
  background: '#ecefee',
  colorText: colors.TEXT,
  margitTitle: 10,
  margitText: 5,
  marginInfoBlock: 10,
  littleMarginInfoBlock: 8,
})
