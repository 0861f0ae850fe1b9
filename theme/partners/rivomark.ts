/*
 * A light blue look with outlined secondary buttons and bold titles. Colours and constants are
 * merged over the defaults first, and the section function derives its tints and the tab bar
 * shadow from the result. Disabled buttons of both kinds are given one grey block with white
 * words.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, tabBarShadow } from './shared'

/**
 * Fill and border of both disabled button kinds; using one value hides the border and keeps the
 * two looking the same.
 */
const DISABLED = '#e6eaeb'

/**
 * Naming just shadowColor for primaryButton replaces the colour getShadows chose and leaves its
 * offset, radius and opacity alone.
 */
export const rivomark: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#1fa2dd',
    MAIN_TOUCH: '#0b7db0',
    ERROR: '#cc0a1f',
    BUTTON: '#1fa2dd',
    BUTTON_TOUCH: '#0b7db0',
    TEXT: '#242e42',
    MIST80: '#242e42',
    MIST30: '#636b7b',
    MIST15: '#c6cdd9',
    MIST10: '#dee4ec',
    MIST5: '#f2f5f9',
    TXT_HEAD: '#242e42',
    TXT_LINKS: '#1fa2dd',
    TAB_BUTTON: '#1fa2dd',
    TAB_ICONS: '#242e42',
    TAB_ICONS_SELECTED: '#ffffff',
    TAB_BACKGROUND: '#ffffff',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#242e42',
    SLIGHTLY_ELEVATED: '#242e42',
    BLURED_BACKGROUND_DARK: '#242e42',
    SPLASHSCREEN: '#ffffff',
    EVENT_CORRECT: '#22a04a',
    ATTENTION: '#b35a00',
    DATE_SELECT: '#0a74a4',
  },
  customConstants: {
    iosShadows: { primaryButton: { shadowColor: '#204e81' } },
    text: {
      title: { main: faces.bold, subtitle: faces.bold, empty: faces.bold, navBar: faces.bold },
      button: {
        primary: faces.bold,
        secondary: faces.bold,
        switcher: isIos ? faces.medium : faces.bold,
        popup: isIos ? faces.medium : faces.bold,
      },
    },
    radius: { button: { primary: 10, secondary: 10, search: 4 }, input: { search: 4 }, tabBar: 8 },
  },
  // own stays whole for tabBarShadow, which reads the constants, while the other fields need
  // colours alone.
  customTheme: own => {
    const { colors } = own
    // On Android BlackBox is an empty object, which overrides nothing, so the main theme's
    // background stays; iOS gets BLURED_BACKGROUND_DARK at 60. WhiteButton repeats the disabled
    // colours because it is a separate section and takes none from Button.
    return {
      GradientHeader: { colorFrom: colorWithOpacity(colors.TEXT, 10) },
      BlackBox: isIos ? { backgroundColor: colorWithOpacity(colors.BLURED_BACKGROUND_DARK, 60) } : {},
      LoginIcon: { width: 198, height: 30 },
      SplashScreen: { indicatorColor: colors.MAIN },
      Button: { textColorDisable: colors.WHITE, backgroundColorDisable: DISABLED, borderColorDisable: DISABLED },
      WhiteButton: {
        borderWidth: 3,
        borderColor: colors.MAIN,
        textColor: colors.MAIN,
        SelectedTextColor: colors.MAIN,
        underlayColor: '#f5f5f5',
        textColorDisable: colors.WHITE,
        backgroundColorDisable: DISABLED,
        borderColorDisable: DISABLED,
      },
      TabBar: { shadow: tabBarShadow(own) },
    }
  },
}
