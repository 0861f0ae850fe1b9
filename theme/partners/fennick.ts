/*
 * A violet look on a white tab bar. The shared call colours are laid down first and then partly
 * replaced, and sourceOf fills the rest from the defaults. The section function hands the finished
 * source to the shared helpers for the tab bar shadow and the light summary.
 */
import { isIos } from '@/platform/look'

import { defaultConstants } from '../constants'
import type { PartnerTheme } from './partnerTheme'
import { callColors, lightSwiper, tabBarShadow } from './shared'

/**
 * OUTGOING must stay after the callColors spread, or the shared #23b4e2 would replace #23B4E4. The
 * fontBlack choice doesn't reach the text styles, which sourceOf builds from defaultConstants; it
 * serves code that reads constants.fontBlack.
 */
export const fennick: PartnerTheme = {
  customColors: {
    ...callColors,
    OUTGOING: '#23B4E4',
    RGB_BLACK: '#464647',
    MAIN: '#6F60AA',
    MAIN_TOUCH: '#574a8c',
    ERROR: '#d3222a',
    BUTTON: '#7060aa',
    BUTTON_TOUCH: '#662d91',
    TEXT: '#464647',
    MIST80: '#464647',
    MIST30: '#6b6977',
    MIST15: '#cfcdd9',
    MIST10: '#e3e2ea',
    MIST5: '#f3f2f7',
    TXT_HEAD: '#4676BD',
    TXT_LINKS: '#00B3F0',
    TAB_BUTTON: '#6F60AA',
    TAB_ICONS: '#464647',
    TAB_ICONS_SELECTED: '#FFFFFF',
    TAB_BACKGROUND: '#FFFFFF',
    ELEVATED_CONTENT: '#4b4175',
    SLIGHTLY_ELEVATED: '#4b4175',
    BLURED_BACKGROUND_DARK: '#2b2740',
    SPLASHSCREEN: '#0083ca',
    EVENT_CORRECT: '#22a04a',
    DATE_SELECT: '#6f60aa',
  },
  customConstants: {
    fontBlack: isIos ? defaultConstants.fontHeavy : defaultConstants.fontBlack,
    radius: { tabBar: 8 },
  },
  customTheme: own => ({
    TabBar: { shadow: tabBarShadow(own) },
    LoginIcon: { width: 135, height: 41 },
    StatisticSwiper: lightSwiper(own),
    GradientHeader: { colorFrom: own.colors.MIST15 },
  }),
}
