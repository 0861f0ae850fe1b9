/*
 * Gives a partner its palette, nearly square corners and bold or heavy faces, as changes laid over
 * the base look. The section changes at the end are computed from the partner's own colours and
 * constants, so they follow edits made above them.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, heavyTitles, lightSwiper } from './shared'

/**
 * OUTGOING must stay below the spread to win over `callColors`. RGB_BLACK is softened too, and
 * touch layers are made of it: at 7 per cent on white it still moves each part by about 15.
 */
export const crestwan: PartnerTheme = {
  customColors: {
    ...callColors,
    OUTGOING: '#23B4E4',
    RGB_BLACK: '#222222',
    MAIN: '#8C1F7E',
    MAIN_TOUCH: '#621658',
    ERROR: '#cc0a1f',
    BUTTON: '#8C1F7E',
    BUTTON_TOUCH: '#621658',
    TEXT: '#222222',
    MIST80: '#222222',
    MIST30: '#6e6670',
    MIST15: '#d0c8d1',
    MIST10: '#e6e0e7',
    MIST5: '#f6f3f6',
    TXT_HEAD: '#222222',
    TXT_LINKS: '#8C1F7E',
    TAB_BUTTON: '#8C1F7E',
    TAB_ICONS: '#FDFCFC',
    TAB_ICONS_SELECTED: '#FDFCFC',
    TAB_BACKGROUND: '#222222',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#40123a',
    SLIGHTLY_ELEVATED: '#40123a',
    TOUCH_OVERLAY_SHADOW: '#E0E0E0',
    SPLASHSCREEN: '#8C1F7E',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#8c1f7e',
  },
  customConstants: {
    borderRadius: 3,
    borderRadiusLarge: 3,
    text: { title: heavyTitles, button: { secondary: faces.bold } },
    radius: {
      button: { primary: 3, secondary: 3, search: 3, switcher: 3 },
      row: { default: 3 },
      input: { textField: isIos ? 4 : 3, search: 3 },
      plate: 3,
      callCard: 3,
      tabBar: 3,
    },
  },
  // `own` lacks a language's constants, which `getTheme` merges separately. The underlay becomes
  // #E0E0E0E0, as 88 per cent of 255 rounds to 224.
  customTheme: own => ({
    Tab: { borderRadiusOutside: 6 },
    WhiteButton: { underlayColor: colorWithOpacity(own.colors.TOUCH_OVERLAY_SHADOW, 88) },
    GrayBoxIcon: { borderRadius: own.constants.borderRadius },
    LoginIcon: { width: 145, height: 26 },
    StatisticSwiper: lightSwiper(own),
  }),
}
