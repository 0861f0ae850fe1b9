/*
 * A yellow look whose main difficulty is legibility: MAIN, BUTTON and TXT_LINKS are all bright
 * yellow, so words and icons are moved to dark colours. The shared darkWords helper does part of
 * this and the section function the rest.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, darkWords, faces, lightSwiper } from './shared'

/**
 * Android gets the lighter medium face where iOS gets semi-bold, in buttons and empty-screen
 * titles.
 */
const accentFace = isIos ? faces.semiBold : faces.medium

/**
 * For primaryButton just the offset and radius are given; its other shadow fields remain those
 * getShadows made from this palette.
 */
export const glenmoor: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#ffcc00',
    MAIN_TOUCH: '#e0b300',
    ERROR: '#d0021b',
    BUTTON: '#fee601',
    BUTTON_TOUCH: '#ecd601',
    TEXT: '#231f20',
    MIST80: '#231f20',
    MIST30: '#6c6a63',
    MIST15: '#d2d0c8',
    MIST10: '#e6e4dd',
    MIST5: '#f5f4ef',
    TXT_HEAD: '#222222',
    TXT_LINKS: '#ffcc00',
    TAB_BUTTON: '#fee601',
    TAB_ICONS: '#ffffff',
    TAB_ICONS_SELECTED: '#231f20',
    TAB_BACKGROUND: '#231f20',
    ADD: '#1e7f3c',
    REMOVE: '#d0021b',
    ELEVATED_CONTENT: '#231f20',
    SLIGHTLY_ELEVATED: '#231f20',
    BLURED_BACKGROUND_DARK: '#231f20',
    SPLASHSCREEN: '#231f20',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#231f20',
  },
  customConstants: {
    borderRadius: 5,
    iosShadows: { primaryButton: { shadowOffset: { width: 0, height: 2 }, shadowRadius: 3 } },
    text: {
      title: { main: faces.bold, subtitle: faces.bold, navBar: faces.bold, empty: accentFace },
      button: { primary: accentFace, secondary: accentFace, switcher: accentFace },
    },
    radius: {
      button: { primary: 5, secondary: 5, search: 5, switcher: 5 },
      row: { default: 5, big: isIos ? 5 : 10 },
      input: { textField: isIos ? 4 : 5, search: 5 },
      tabBar: 5,
    },
  },
  // Takes own whole, not destructured in the parameter, because darkWords and lightSwiper need the
  // full source.
  customTheme: own => {
    const { colors, constants } = own
    // The spread is shallow: a NavButton, LeftBackButton or TabSwitcher key added below it would
    // replace the dark words of that section entirely, so extend such a section by spreading it
    // too. LinkInText has its own #8a6d00 because TXT_LINKS is #ffcc00, too pale for words on a
    // light ground.
    return {
      ...darkWords(own),
      LinkInText: { color: '#8a6d00' },
      Button: { textColor: colors.TXT_HEAD },
      Tab: { fontStyles: constants.fontBold },
      WhiteButton: { borderColor: colors.MIST15 },
      Search: { buttonTextColor: colors.TEXT },
      LoginIcon: { width: 121, height: 40, paddingTop: 20, paddingBottom: 0 },
      LoginSubTitle: { marginBottom: 10 },
      StatisticSwiper: lightSwiper(own),
      SplashScreen: { indicatorColor: '#fee601' },
      StatisticNavigator: { backgroundColorSelected: colors.BUTTON, textColorSelected: colors.TEXT },
    }
  },
}
