/*
 * Describes one partner look as overrides: a palette, font faces with corner radii, and a function
 * that computes section values. That function reads the colours and constants it is passed, not
 * the literals above it, so its results follow whatever source the caller has put together.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { callColors, faces, lightSwiper, tabBarShadow } from './shared'

/**
 * callColors is spread first so that a key repeated below wins over it. Both tab icon colours are
 * white, which leaves the TAB_BUTTON fill to mark the selected tab.
 */
export const sorvenet: PartnerTheme = {
  customColors: {
    ...callColors,
    RGB_BLACK: '#0a1f38',
    MAIN: '#004388',
    MAIN_TOUCH: '#002f61',
    ERROR: '#cc0a1f',
    BUTTON: '#F7A600',
    BUTTON_TOUCH: '#E69A00',
    TEXT: '#1f2a37',
    MIST80: '#2f3b4a',
    MIST30: '#626c79',
    MIST15: '#c5cdd7',
    MIST10: '#dde3ea',
    MIST5: '#f2f5f8',
    TXT_HEAD: '#004388',
    TXT_LINKS: '#004388',
    TAB_BUTTON: '#F7A600',
    TAB_ICONS: '#FFFFFF',
    TAB_ICONS_SELECTED: '#FFFFFF',
    TAB_BACKGROUND: '#004388',
    ADD: '#1e7f3c',
    REMOVE: '#cc0a1f',
    ELEVATED_CONTENT: '#00284f',
    SLIGHTLY_ELEVATED: '#00284f',
    BLURED_BACKGROUND_DARK: '#0a1f38',
    TOUCH_OVERLAY_SHADOW: '#eeeeee',
    SPLASHSCREEN: '#004388',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#004388',
  },
  customConstants: {
    text: {
      title: { main: faces.medium, subtitle: faces.medium, empty: faces.medium, navBar: faces.medium },
      body: { accent: faces.medium },
      button: { secondary: faces.normal, switcher: isIos ? faces.normal : faces.medium, navBar: faces.medium },
    },
    radius: {
      button: { primary: 1, secondary: 1, search: 3 },
      row: { big: isIos ? 3 : 16 },
      input: { textField: 0, search: 3 },
      tabBar: 0,
    },
  },
  // Opacity is given in percent: 88 turns the overlay colour #eeeeee into a nearly solid light
  // grey under a pressed WhiteButton. With a dark overlay colour the same 88 would all but hide
  // the button's dark text.
  customTheme: own => ({
    TabBar: { shadow: tabBarShadow(own) },
    Tab: { fontStyles: own.constants.fontMedium },
    WhiteButton: { underlayColor: colorWithOpacity(own.colors.TOUCH_OVERLAY_SHADOW, 88) },
    LoginIcon: { width: 204, height: 34 },
    StatisticSwiper: lightSwiper(own),
    GradientHeader: { colorFrom: own.colors.MIST5 },
  }),
}
