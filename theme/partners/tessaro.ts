/*
 * Defines two related partner looks. tessaro holds the palette, the fonts and the section
 * overrides; nivo spreads it and swaps only the constants, so an edit to tessaro's colours or
 * customTheme reaches both.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, heavyTitles, tabBarShadow } from './shared'

/**
 * Both themes point to this one object, so changing it in place at run time would alter the two
 * together.
 */
const radius = {
  button: { primary: 5, secondary: 5, search: 5 },
  row: { big: isIos ? 5 : 16 },
  input: { textField: isIos ? 4 : 5, search: 5 },
  tabBar: 5,
}

export const tessaro: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#e30611',
    MAIN_TOUCH: '#cc061a',
    ERROR: '#cc061a',
    BUTTON: '#e30611',
    BUTTON_TOUCH: '#cc061a',
    TEXT: '#3a3b3d',
    MIST80: '#58595b',
    MIST30: '#6a6b6e',
    MIST15: '#b3b4b7',
    MIST10: '#e3e4e5',
    MIST5: '#f4f4f5',
    TXT_HEAD: '#58595b',
    TXT_LINKS: '#1e85b7',
    TAB_BUTTON: '#e30611',
    TAB_ICONS: '#58595b',
    TAB_ICONS_SELECTED: '#FFFFFF',
    TAB_BACKGROUND: '#ffffff',
    ADD: '#1e7f3c',
    REMOVE: '#cc061a',
    ELEVATED_CONTENT: '#3a3b3d',
    SLIGHTLY_ELEVATED: '#3a3b3d',
    SPLASHSCREEN: '#ffffff',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#e30611',
  },
  customConstants: {
    text: { title: { subtitle: isIos ? faces.bold : faces.black, empty: faces.bold } },
    radius,
  },
  customTheme: own => {
    const { colors } = own
    // One faint press tint, 8 percent of the overlay colour, shared by white buttons and Android
    // popup text. The palette above does not name TOUCH_OVERLAY_SHADOW, so it has to arrive
    // through callColors or whatever else completes own.colors.
    const touched = colorWithOpacity(colors.TOUCH_OVERLAY_SHADOW, 8)
    return {
      SplashScreen: { indicatorColor: colors.MAIN },
      AndroidInput: { borderColorActive: colors.RGB_BLACK },
      Button: { textColorDisable: colors.MIST15 },
      WhiteButton: { underlayColor: touched, borderColor: colors.MIST30, textColorDisable: colors.MIST15 },
      AndroidPopup: { underlayColorText: touched },
      TabBar: { shadow: tabBarShadow(own) },
      NavButton: { textColor: colors.RGB_BLACK },
      LeftBackButton: { iconColorActive: colors.RGB_BLACK },
    }
  },
}

/**
 * customConstants is replaced whole, not merged: tessaro's subtitle and empty faces do not carry
 * over, and radius has to be named again to stay.
 */
export const nivo: PartnerTheme = {
  ...tessaro,
  customConstants: {
    text: { title: heavyTitles, button: { primary: isIos ? faces.bold : faces.medium, secondary: faces.bold } },
    radius,
  },
}
