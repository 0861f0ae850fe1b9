/*
 * A green look in which the tab bar itself is green, with white icons and a dark selected one. Its
 * palette starts from the shared call colours, and sourceOf supplies what is missing. It doesn't
 * ask for the light summary, so that section gets no change from here.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, faces } from './shared'

/**
 * The primary and secondary buttons give a size of 18 without a face, so they keep the default
 * face; the switcher does the reverse and keeps the default size.
 */
export const lumo: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#2ca449',
    MAIN_TOUCH: '#258b3e',
    ERROR: '#cc0a1f',
    BUTTON: '#2ca449',
    BUTTON_TOUCH: '#258b3e',
    TEXT: '#121c26',
    MIST80: '#26323e',
    MIST30: '#636c74',
    MIST15: '#adb7be',
    MIST10: '#dfe5e8',
    MIST5: '#f3f6f6',
    TXT_HEAD: '#121c26',
    TXT_LINKS: '#b2d234',
    TAB_BUTTON: '#ffffff',
    TAB_ICONS: '#ffffff',
    TAB_ICONS_SELECTED: '#121c26',
    TAB_BACKGROUND: '#2ca449',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#121c26',
    SLIGHTLY_ELEVATED: '#121c26',
    BLURED_BACKGROUND_DARK: '#121c26',
    SPLASHSCREEN: '#ffffff',
    EVENT_CORRECT: '#22a04a',
    ATTENTION: '#b35a00',
    DATE_SELECT: '#1b7a33',
  },
  customConstants: {
    text: {
      title: { main: faces.normal, subtitle: faces.medium, empty: faces.medium, navBar: faces.semiBold },
      body: { accent: faces.semiBold },
      button: {
        primary: { fontSize: 18 },
        secondary: { fontSize: 18 },
        switcher: faces.medium,
        navBar: faces.semiBold,
      },
    },
    radius: {
      button: { primary: 10, secondary: 10, search: 10 },
      input: { textField: isIos ? 4 : 10, search: 10 },
      tabBar: 10,
    },
  },
  // Links in text use MAIN, #2ca449, because TXT_LINKS is the pale lime #b2d234; that lime serves
  // instead as the fill under a touched WhiteButton. Disabled buttons share MIST15 for words and
  // MIST5 for borders, so both kinds fade alike.
  customTheme: ({ colors }) => ({
    LinkInText: { color: colors.MAIN },
    SplashScreen: { indicatorColor: colors.MAIN },
    LoginIcon: { width: 106, height: 41 },
    Button: { textColorDisable: colors.MIST15, borderColorDisable: colors.MIST5 },
    WhiteButton: {
      borderWidth: 2,
      borderColor: colors.BUTTON,
      textColor: colors.BUTTON,
      SelectedTextColor: colors.BUTTON,
      underlayColor: colors.TXT_LINKS,
      disableBorderOnTouch: true,
      textColorDisable: colors.MIST15,
      borderColorDisable: colors.MIST5,
    },
  }),
}
