/*
 * Builds six partner themes from one template, so that a theme is little more than a short list of
 * colours. skin() spreads the default palette, lays its fixed colours over it and then the ones
 * from the look; the constants are the same for all six. customTheme is a function, run later on
 * the colours and constants it is handed. The isIos choices among the constants are settled while
 * the module loads, because skin() runs at import.
 */
import { isIos } from '@/platform/look'

import { defaultTheme } from './defaultTheme'
import { type PartnerTheme, sourceOf } from './partnerTheme'
import { faces, heavyTitles, tabBarShadow } from './shared'

/**
 * Serves as both fill and border of a disabled WhiteButton, so its border does not stand out from
 * its face.
 */
const DISABLED = '#E6EAEB'

interface SkinColors {
  /**
   * Fills MAIN, BUTTON and TAB_BUTTON together. getShadows also tints the iOS shadow of the
   * primary button from BUTTON.
   */
  accent: string
  accentTouch: string
  links: string
  /**
   * Becomes both ELEVATED_CONTENT and SLIGHTLY_ELEVATED, the colours getShadows uses for iOS
   * shadows; Android shadows are plain heights and take no tint from it.
   */
  shadow: string
  selectedDate: string
  critical?: string
  tabIcons?: string
  /**
   * A dark bar needs tabIcons set too: left out, the icons are #333333, the very colour redblack
   * gives its bar.
   */
  tabBar?: string
}

/**
 * Order matters in customColors: a later key replaces the same key spread from defaultTheme. The
 * ?? fallbacks apply only when an optional colour is left out, so green gets CRITICAL #AB0714
 * while redwhite keeps its own #9D1928.
 */
const skin = (look: SkinColors): PartnerTheme => ({
  customColors: {
    ...defaultTheme.customColors,
    RGB_BLACK: '#464647',
    ERROR: '#E10019',
    TEXT: '#333333',
    OUTGOING: '#23B4E2',
    TXT_HEAD: '#333333',
    TAB_ICONS_SELECTED: '#FFFFFF',
    ADD: '#00C643',
    BLURED_BACKGROUND_DARK: '#000000',
    TOUCH_OVERLAY_SHADOW: '#000000',
    SPLASHSCREEN: '#FFFFFF',
    ATTENTION: '#FF6B00',

    MAIN: look.accent,
    BUTTON: look.accent,
    TAB_BUTTON: look.accent,
    MAIN_TOUCH: look.accentTouch,
    BUTTON_TOUCH: look.accentTouch,
    TXT_LINKS: look.links,
    ELEVATED_CONTENT: look.shadow,
    SLIGHTLY_ELEVATED: look.shadow,
    DATE_SELECT: look.selectedDate,
    CRITICAL: look.critical ?? '#AB0714',
    TAB_ICONS: look.tabIcons ?? '#333333',
    TAB_BACKGROUND: look.tabBar ?? '#FFFFFF',
  },
  customConstants: {
    borderRadius: isIos ? 10 : 4,
    borderRadiusLarge: isIos ? 10 : 8,
    popupBorderRadius: isIos ? 10 : 4,
    text: {
      title: { ...heavyTitles, empty: { ...faces.bold, fontSize: 22, lineHeight: 26 } },
      button: { primary: isIos ? faces.bold : faces.medium, secondary: faces.bold },
    },
    radius: {
      button: { primary: 4, secondary: 4, search: 4, switcher: 4 },
      calendar: 4,
      row: { default: isIos ? 4 : 2, big: isIos ? 4 : 8 },
      input: { search: 4 },
      plate: 4,
      callCard: isIos ? 10 : 4,
      dialog: 10,
      notification: isIos ? 10 : 4,
      tabBar: 4,
      player: { handler: 10 },
      divider: isIos ? 1 : 0,
    },
  },
  // The spread is shallow: a section named here replaces the whole section of that name from the
  // default theme and does not add to it. LoginIcon, for one, leaves this function with just a
  // width and a bottom padding.
  customTheme: own => ({
    // The rest stays in the colours of the default theme.
    ...defaultTheme.customTheme(sourceOf(defaultTheme)),
    SplashScreen: { indicatorColor: own.colors.MAIN },
    LoginIcon: { width: 62, paddingBottom: 12 },
    WhiteButton: {
      SelectedTextColor: own.colors.MAIN_TOUCH,
      SelectedBorderColor: own.colors.MAIN_TOUCH,
      borderColor: own.colors.MIST15,
      disableBorderOnTouch: true,
      underlayColor: 'transparent',
      backgroundColorDisable: DISABLED,
      borderColorDisable: DISABLED,
    },
    TabBar: { shadow: tabBarShadow(own) },
  }),
})

/** The maker's own look. */
export const brimlark = skin({
  accent: '#1F6ED4',
  accentTouch: '#17529F',
  links: '#1F6ED4',
  shadow: '#002352',
  selectedDate: '#508BD8',
})

export const green = skin({
  accent: '#3CA053',
  accentTouch: '#309046',
  links: '#176D2B',
  shadow: '#374F3C',
  selectedDate: '#53A766',
})

export const redwhite = skin({
  accent: '#DD1628',
  accentTouch: '#C01221',
  links: '#9A0D1A',
  shadow: '#64484B',
  selectedDate: '#333333',
  critical: '#9D1928',
})

/**
 * Equal to redwhite except for the tab bar. Plain and selected icons are both #FFFFFF here, so the
 * selected tab is told apart by the TAB_BUTTON fill behind it.
 */
export const redblack = skin({
  accent: '#DD1628',
  accentTouch: '#C01221',
  links: '#9A0D1A',
  shadow: '#64484B',
  selectedDate: '#333333',
  critical: '#9D1928',
  tabIcons: '#FFFFFF',
  tabBar: '#333333',
})

export const purple = skin({
  accent: '#8737A5',
  accentTouch: '#7E329A',
  links: '#65337E',
  shadow: '#3F3149',
  selectedDate: '#B846DD',
})

export const orange = skin({
  accent: '#EB792A',
  accentTouch: '#DC6E21',
  links: '#CA6218',
  shadow: '#53473F',
  selectedDate: '#F6A13D',
})
