/*
 * An orange look with navy as its second accent. Orange marks the filled buttons and the main
 * colour, while navy, read from TAB_BACKGROUND, colours the tab bar, outlined buttons, navigation
 * words and the active Android input. Changing TAB_BACKGROUND therefore recolours much more than
 * the tab bar.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, faces } from './shared'

/**
 * Semi-bold on iOS, medium on Android; shared by titles, accented text and the smaller buttons.
 */
const accentFace = isIos ? faces.semiBold : faces.medium

/**
 * Where a size is wanted too, the face is spread into a new object with fontSize beside it, so the
 * shared face isn't changed for other looks. The popup button is 16 on iOS and 14 on Android.
 */
export const sarnel: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#f26e03',
    MAIN_TOUCH: '#e26500',
    ERROR: '#cc0a1f',
    BUTTON: '#f26e03',
    BUTTON_TOUCH: '#e26500',
    TEXT: '#252525',
    MIST80: '#252525',
    MIST30: '#666b74',
    MIST10: '#e0e3e8',
    MIST5: '#f3f5f7',
    TXT_HEAD: '#252525',
    TXT_LINKS: '#0345bf',
    TAB_BUTTON: '#f26e03',
    TAB_ICONS: '#ffffff',
    TAB_ICONS_SELECTED: '#ffffff',
    TAB_BACKGROUND: '#003a82',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#00244f',
    SLIGHTLY_ELEVATED: '#00244f',
    BLURED_BACKGROUND_DARK: '#0b1e36',
    SPLASHSCREEN: '#ffffff',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#003a82',
  },
  customConstants: {
    borderRadius: 4,
    text: {
      title: { main: accentFace, subtitle: accentFace, navBar: accentFace, empty: faces.medium },
      body: { accent: accentFace },
      button: {
        primary: faces.bold,
        secondary: { ...faces.bold, fontSize: 15 },
        switcher: { ...accentFace, fontSize: 13 },
        navBar: accentFace,
        popup: { ...accentFace, fontSize: isIos ? 16 : 14 },
      },
    },
    radius: { button: { switcher: 4 }, row: { default: 4, big: isIos ? 4 : 8 }, tabBar: 2 },
  },
  // No shared helper is called here, so the source can be taken apart in the parameter. Header
  // fonts come from constants, as these fields take the font itself, not the { fontStyle } wrapper
  // used in the text styles.
  customTheme: ({ colors, constants }) => ({
    LoginIcon: { width: 220, height: 72 },
    SplashScreen: { indicatorColor: colors.MAIN },
    AndroidInput: { borderColorActive: colors.TAB_BACKGROUND },
    Button: { textTransform: 'uppercase', borderColorDisable: colors.MIST5 },
    WhiteButton: {
      textTransform: 'uppercase',
      borderColor: colors.TAB_BACKGROUND,
      textColor: colors.TAB_BACKGROUND,
      borderColorDisable: colors.MIST10,
    },
    NavButton: { textColor: colors.TAB_BACKGROUND },
    LeftBackButton: { iconColorActive: colors.TAB_BACKGROUND },
    MainHeader: { fontStyles: constants.fontBold, fontStylesLarge: constants.fontBold },
    SectionHeader: { fontStyles: constants.fontMedium },
  }),
}
