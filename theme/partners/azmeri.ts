/*
 * Describes one partner's look as changes over the base: colours, then constants, then a function
 * that adjusts finished sections using the resulting palette. `getTheme` merges nested records
 * field by field, so whatever is left out keeps its base value.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, faces } from './shared'

/**
 * Serves as both ground and border of disabled buttons, so they show no outline.
 */
const DISABLED = '#e6eaeb'

/**
 * `callColors` is spread first so that the colours below win over it. This look is not among
 * `wholePalettes` in contrast.test.ts, so its MIST30 and DATE_SELECT get no exemption there.
 */
export const azmeri: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#204e81',
    MAIN_TOUCH: '#002e5e',
    ERROR: '#cc0a1f',
    BUTTON: '#204e81',
    BUTTON_TOUCH: '#002e5e',
    TEXT: '#000000',
    MIST80: '#1c2733',
    MIST30: '#626c79',
    MIST15: '#c5cdd7',
    MIST10: '#dde3ea',
    MIST5: '#f2f5f8',
    TXT_HEAD: '#000000',
    TXT_LINKS: '#004f85',
    TAB_BUTTON: '#ffffff',
    TAB_ICONS: '#ffffff',
    TAB_ICONS_SELECTED: '#000000',
    TAB_BACKGROUND: '#004f85',
    ELEVATED_CONTENT: '#002e5e',
    SLIGHTLY_ELEVATED: '#002e5e',
    BLURED_BACKGROUND_DARK: '#0c2238',
    SPLASHSCREEN: '#204e81',
    EVENT_CORRECT: '#22a04a',
    ATTENTION: '#b35a00',
    DATE_SELECT: '#204e81',
  },
  customConstants: {
    text: {
      title: {
        main: faces.bold,
        subtitle: faces.bold,
        empty: faces.semiBold,
        navBar: isIos ? faces.bold : faces.semiBold,
      },
      body: { accent: faces.semiBold },
      button: {
        primary: faces.semiBold,
        secondary: faces.semiBold,
        switcher: isIos ? faces.medium : faces.bold,
        navBar: faces.semiBold,
      },
    },
    radius: {
      button: { primary: 10, secondary: 10, search: isIos ? 10 : 4 },
      input: { search: isIos ? 10 : 4 },
      tabBar: 8,
    },
  },
  // On white the underlay #f5f5f5 moves each part by 255 - 245 = 10, the least that
  // contrast.test.ts accepts; #f6f6f6 would fail.
  customTheme: ({ colors }) => ({
    LoginIcon: { width: 144, height: 30 },
    GradientHeader: { colorFrom: colors.MIST10 },
    Button: { textColorDisable: colors.WHITE, backgroundColorDisable: DISABLED, borderColorDisable: DISABLED },
    WhiteButton: {
      borderColor: colors.MAIN,
      textColor: colors.MAIN,
      SelectedTextColor: colors.MAIN,
      underlayColor: '#f5f5f5',
      textColorDisable: colors.WHITE,
      backgroundColorDisable: DISABLED,
      borderColorDisable: DISABLED,
    },
  }),
}
