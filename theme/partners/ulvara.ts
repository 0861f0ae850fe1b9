/*
 * Describes a purple partner look as a palette over callColors, a few constants and a function for
 * section values. Most section colours are read from the source passed in, but the start of the
 * GradientHeader is a literal and stays as it is when the palette changes.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, heavyTitles, lightSwiper, tabBarShadow, whiteButtonShadow } from './shared'

/**
 * In the title fonts, subtitle comes after the heavyTitles spread so that the medium face wins.
 */
export const ulvara: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#990ae3',
    MAIN_TOUCH: '#620a98',
    ERROR: '#cc0a1f',
    BUTTON: '#990ae3',
    BUTTON_TOUCH: '#620a98',
    TEXT: '#222222',
    MIST80: '#222222',
    MIST30: '#6c6676',
    MIST15: '#b7afc3',
    MIST10: '#e4dfea',
    MIST5: '#f5f2f8',
    TXT_HEAD: '#222222',
    TXT_LINKS: '#990ae3',
    TAB_BUTTON: '#990ae3',
    TAB_ICONS: '#990ae3',
    TAB_ICONS_SELECTED: '#ffffff',
    TAB_BACKGROUND: '#ffffff',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#3d0a5c',
    SLIGHTLY_ELEVATED: '#3d0a5c',
    BLURED_BACKGROUND_DARK: '#1f0a2c',
    SPLASHSCREEN: '#990ae3',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#990ae3',
  },
  customConstants: {
    text: {
      title: { ...heavyTitles, subtitle: faces.medium },
      button: { primary: faces.bold, secondary: faces.bold, popup: isIos ? faces.medium : faces.bold },
    },
    radius: { button: { primary: 10, secondary: 10 }, tabBar: 8 },
  },
  // WhiteButton is filled and has no border here, so its shadow is what sets it off from a white
  // page. Without whiteButtonShadow it would be hard to make out there.
  customTheme: own => ({
    Button: { textTransform: 'uppercase' },
    TabBar: { shadow: tabBarShadow(own) },
    WhiteButton: {
      textTransform: 'uppercase',
      textColorDisable: own.colors.MIST15,
      backgroundColor: own.colors.WHITE,
      borderWidth: 0,
      shadow: whiteButtonShadow(own),
    },
    LoginIcon: { width: 150, height: 31, paddingBottom: 9 },
    StatisticSwiper: lightSwiper(own),
    GradientHeader: { colorFrom: '#e2e0ea' },
    MainHeader: { fontStyles: own.constants.fontBold, fontStylesLarge: own.constants.fontBold },
  }),
}
