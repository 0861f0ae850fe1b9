/*
 * A navy look with bright blue buttons and an orange tab button. MAIN and BUTTON are different
 * blues here, so it matters which one a section reads. TEXT and MIST80 aren't set and come from
 * defaultColors.
 */
import { isIos } from '@/platform/look'

import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, heavyTitles, lightSwiper } from './shared'

/**
 * Search is squarer than the buttons, 4 against 10, in both its button and its input; change the
 * two together so they still fit each other.
 */
export const ombrel: PartnerTheme = {
  customColors: {
    ...callColors,
    MAIN: '#10287f',
    MAIN_TOUCH: '#0a1a55',
    ERROR: '#cc0a1f',
    BUTTON: '#3679f6',
    BUTTON_TOUCH: '#306ad8',
    MIST30: '#646a7c',
    MIST15: '#aeb5c9',
    MIST10: '#dee2ed',
    MIST5: '#f2f4f9',
    TXT_HEAD: '#3679f6',
    TXT_LINKS: '#3679f6',
    TAB_BUTTON: '#ec7f31',
    TAB_ICONS: '#FFFFFF',
    TAB_ICONS_SELECTED: '#FFFFFF',
    TAB_BACKGROUND: '#111641',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#111641',
    SLIGHTLY_ELEVATED: '#111641',
    SPLASHSCREEN: '#ffffff',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#10287f',
  },
  customConstants: {
    borderRadius: 8,
    borderRadiusLarge: 10,
    text: { title: heavyTitles, button: { primary: faces.bold, secondary: faces.bold } },
    radius: {
      button: { primary: 10, secondary: 10, search: 4 },
      row: { big: isIos ? 10 : 16 },
      input: { search: 4 },
      plate: 10,
      tabBar: 10,
    },
  },
  // WhiteButton follows BUTTON (#3679f6), not MAIN (#10287f), so its outline matches the filled
  // buttons.
  customTheme: own => {
    // lightSwiper needs the whole source, so own isn't taken apart in the parameter. Its text
    // colour will be the default TEXT.
    const { colors } = own
    return {
      LoginIcon: { width: 150, height: 30, paddingBottom: 30 },
      SplashScreen: { indicatorColor: colors.MAIN },
      Button: { borderColorDisable: colors.MIST5, textColorDisable: colors.MIST15 },
      WhiteButton: {
        borderWidth: 2,
        borderColor: colors.BUTTON,
        textColor: colors.BUTTON,
        SelectedTextColor: colors.BUTTON_TOUCH,
        textColorDisable: colors.MIST15,
        borderColorDisable: colors.MIST5,
      },
      StatisticSwiper: lightSwiper(own),
    }
  },
}
