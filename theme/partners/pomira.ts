/*
 * A purple look with green buttons. It writes its call colours out instead of spreading the shared
 * ones, so an edit to callColors doesn't reach it. Nothing here tests the platform, yet the titles
 * still differ between iOS and Android through heavyTitles.
 */
import { colorWithOpacity } from '../colors'
import type { PartnerTheme } from './partnerTheme'
import { faces, heavyTitles, lightSwiper, tabBarShadow } from './shared'

/**
 * TOUCH_OVERLAY_SHADOW is a light grey here, #eeeeee, which lets the section function use it as a
 * pale fill under a touch.
 */
export const pomira: PartnerTheme = {
  customColors: {
    RGB_BLACK: '#464647',
    MAIN: '#652D86',
    MAIN_TOUCH: '#00725d',
    ERROR: '#DD3430',
    BUTTON: '#00B08F',
    BUTTON_TOUCH: '#00725D',
    TEXT: '#231f20',
    MIST80: '#000000',
    MIST30: '#818285',
    MIST15: '#CACBD4',
    MIST10: '#E2E2E7',
    MIST5: '#EEEEF1',
    OUTGOING: '#23B4E2',
    INCOMING: '#00985F',
    MISSED: '#F04043',
    TXT_HEAD: '#652D86',
    TXT_LINKS: '#652D86',
    TAB_BUTTON: '#652D86',
    TAB_ICONS: '#652D86',
    TAB_BACKGROUND: '#FFFFFF',
    ADD: '#5ACE00',
    REMOVE: '#E10019',
    ELEVATED_CONTENT: '#8D62A8',
    SLIGHTLY_ELEVATED: '#000000',
    BLURED_BACKGROUND_DARK: '#000000',
    TOUCH_OVERLAY_SHADOW: '#eeeeee',
    SPLASHSCREEN: '#652D86',
    EVENT_CORRECT: '#46D433',
    DATE_SELECT: '#652D86',
  },
  customConstants: {
    text: { title: heavyTitles, button: { secondary: faces.bold } },
    radius: { button: { primary: 10, secondary: 10 }, tabBar: 8 },
  },
  // The WhiteButton colours are literals equal to MAIN, #652D86 in lower case; they don't follow
  // the palette, so a new MAIN has to be entered here as well.
  customTheme: own => ({
    TabBar: { shadow: tabBarShadow(own) },
    WhiteButton: {
      borderColor: '#652d86',
      textColor: '#652d86',
      SelectedTextColor: '#652d86',
      borderWidth: 2,
      underlayColor: colorWithOpacity(own.colors.TOUCH_OVERLAY_SHADOW, 88),
    },
    LoginIcon: { width: 88, height: 34, paddingBottom: 4 },
    StatisticSwiper: lightSwiper(own),
    GradientHeader: { colorFrom: '#e2e0ea' },
  }),
}
