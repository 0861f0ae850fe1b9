/*
 * Describes a partner look with a light yellow accent and dark text. Since white would be hard to
 * read on such a fill, customTheme sets the text on buttons and on the selected statistics tab to
 * the dark TEXT, where the section builders use WHITE.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { callColors, darkWords, faces, heavyTitles, lightSwiper } from './shared'

/**
 * The selected tab icon has the same #282828 as the bar, so it is visible only on top of the
 * TAB_BUTTON fill. The button radii of 102 and 101 exceed half of a 50 high button, which gives
 * fully round ends.
 */
export const torvik: PartnerTheme = {
  customColors: {
    ...callColors,
    OUTGOING: '#23B4E4',
    RGB_BLACK: '#282828',
    MAIN: '#fcb533',
    MAIN_TOUCH: '#e09a17',
    ERROR: '#d0021b',
    BUTTON: '#fbce5d',
    BUTTON_TOUCH: '#fcb533',
    TEXT: '#282828',
    MIST80: '#282828',
    MIST30: '#6d6963',
    MIST10: '#e6e3de',
    MIST5: '#f5f3f0',
    TXT_HEAD: '#282828',
    TXT_LINKS: '#ed7606',
    TAB_BUTTON: '#ffd23e',
    TAB_ICONS: '#939393',
    TAB_ICONS_SELECTED: '#282828',
    TAB_BACKGROUND: '#282828',
    ADD: '#1e7f3c',
    REMOVE: '#d0021b',
    ELEVATED_CONTENT: '#3b3021',
    SLIGHTLY_ELEVATED: '#3b3021',
    BLURED_BACKGROUND_DARK: '#282828',
    SPLASHSCREEN: '#FFFFFF',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#a85204',
  },
  customConstants: {
    borderRadius: isIos ? 10 : 4,
    borderRadiusLarge: isIos ? 10 : 8,
    text: { title: heavyTitles, button: { primary: faces.bold, secondary: faces.bold } },
    radius: {
      button: { primary: 102, secondary: 101, switcher: isIos ? 10 : 4 },
      row: { default: isIos ? 10 : 4, big: isIos ? 14 : 8 },
      plate: isIos ? 10 : 8,
    },
  },
  // darkWords is spread first, so a section listed after it replaces the whole section of the same
  // name.
  customTheme: own => {
    const { colors } = own
    // WhiteButton is dark in this look: its face is TAB_BACKGROUND, #282828, with WHITE text. The
    // underlay has the same colour as the face, so a press does not change the fill and
    // SelectedTextColor is what differs.
    return {
      ...darkWords(own),
      LoginIcon: { width: 195, height: 72, paddingBottom: 9 },
      WhiteButton: {
        borderWidth: 0,
        backgroundColor: colors.TAB_BACKGROUND,
        underlayColor: colors.TAB_BACKGROUND,
        textColor: colors.WHITE,
        SelectedTextColor: colors.MIST15,
      },
      Button: { textColor: colors.TEXT, textColorDisable: colors.MIST15 },
      Search: { buttonTextColor: colors.TEXT },
      SplashScreen: { indicatorColor: colors.MAIN },
      IosInput: { rightButtonColor: colors.MIST30 },
      AndroidInput: { rightButtonColor: colors.MIST30 },
      InputPassword: { rightButtonColor: colors.MIST30 },
      StatisticNavigator: {
        textColorSelected: colors.TEXT,
        backgroundColorSelected: colors.BUTTON,
        backgroundColorTouch: colorWithOpacity(colors.RGB_BLACK, 7),
      },
      StatisticSwiper: lightSwiper(own),
    }
  },
}
