/*
 * A complete plain look: a green palette, rounder corners on iOS than on Android in many places,
 * and a few section fields. The object is checked with satisfies rather than annotated as
 * PartnerTheme, so its exact shape survives and code built on it can read its colours and
 * constants without testing for undefined. Colours it leaves out, such as MIST80, MIST15 and
 * TAB_ICONS, fall back to defaultColors in sourceOf.
 */
import { isIos } from '@/platform/look'

import { faces, heavyTitles, lightSwiper } from './shared'
import type { PartnerTheme } from './partnerTheme'

/**
 * Used for both the fill and the border of a disabled button, so the border can't be seen against
 * the fill.
 */
const BUTTON_THIRD = '#E6EAEB'

/** A plain look that the exchange may choose; the maker's theme and the skins are built on it. */
export const defaultTheme = {
  customColors: {
    RGB_BLACK: '#464647',
    MAIN: '#01A455',
    MAIN_TOUCH: '#057b42',
    ERROR: '#E10019',
    BUTTON: '#01A455',
    BUTTON_TOUCH: '#057B42',
    TEXT: '#464647',
    MIST30: '#9B9B9B',
    MIST10: '#EEF0F0',
    MIST5: '#F2F4F4',
    OUTGOING: '#23B4E4',
    INCOMING: '#00985F',
    MISSED: '#F04043',
    TXT_HEAD: '#49565D',
    TXT_LINKS: '#01A455',
    TAB_BUTTON: '#CAD1D3',
    TAB_BACKGROUND: '#49565C',
    TAB_ICONS_SELECTED: '#49565C',
    ADD: '#5ACE00',
    REMOVE: '#E10019',
    ELEVATED_CONTENT: '#49565D',
    SLIGHTLY_ELEVATED: '#49565D',
    SPLASHSCREEN: '#FFFFFF',
    ADDITIONAL_GRADE: '#b0e3ca',
    DATE_SELECT: '#49565c',
  },
  customConstants: {
    borderRadius: isIos ? 10 : 4,
    borderRadiusLarge: isIos ? 10 : 8,
    popupBorderRadius: isIos ? 10 : 4,
    text: {
      title: heavyTitles,
      button: { primary: isIos ? faces.bold : faces.medium, secondary: faces.bold },
    },
    radius: {
      button: { primary: 10, secondary: 10, search: isIos ? 10 : 4 },
      row: { default: isIos ? 10 : 2, big: isIos ? 10 : 4 },
      input: { textField: isIos ? 10 : 4, search: isIos ? 10 : 4 },
      plate: 10,
      callCard: isIos ? 10 : 4,
      dialog: 10,
      notification: isIos ? 10 : 4,
      tabBar: 10,
      player: { handler: 10 },
      divider: 5,
    },
  },
  // Colours are read from own, not from the object above, so a look that reuses this function with
  // another MAIN gets its own indicator. The literals don't follow: underlayColor #b2b8ba is a
  // darker partner of TAB_BUTTON #CAD1D3 and has to be changed with it.
  customTheme: own => ({
    Button: {
      textColorDisable: '#CAD1D3',
      backgroundColorDisable: BUTTON_THIRD,
      borderColorDisable: BUTTON_THIRD,
    },
    LoginIcon: { width: 144, height: 30, paddingTop: 35, paddingBottom: 11 },
    Player: { Tumb: { borderWidth: 2 } },
    SplashScreen: { indicatorColor: own.colors.MAIN },
    WhiteButton: {
      borderWidth: 0,
      backgroundColor: own.colors.TAB_BUTTON,
      textColor: own.colors.TAB_BACKGROUND,
      SelectedTextColor: own.colors.TAB_BACKGROUND,
      underlayColor: '#b2b8ba',
    },
    MainHeader: { fontStyles: own.constants.fontHeavy, fontStylesLarge: own.constants.fontHeavy },
    InputPassword: { rightButtonSize: 30 },
    StatisticSwiper: lightSwiper(own),
  }),
} satisfies PartnerTheme
