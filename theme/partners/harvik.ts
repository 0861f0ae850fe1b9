/*
 * A light look with red buttons, blue accents and strongly rounded controls, which also serves as
 * the base of its dark counterpart: that one spreads these colours and the radius group. Changing
 * either here therefore changes the dark look wherever it doesn't set its own value. The constants
 * are settled first, and the section function then reads them back, so a radius or colour is
 * stated once and reused.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import { defaultConstants } from '../constants'
import { shadowStyle } from '../shadows'
import type { PartnerTheme } from './partnerTheme'
import { faces, lightSwiper, tabBarShadow, whiteButtonShadow } from './shared'

/**
 * One value, 8 on iOS and 4 on Android, feeds the general, large and popup radius, so the three
 * can't drift apart.
 */
const borderRadius = isIos ? 8 : 4

/**
 * Checked with satisfies, not annotated: under the PartnerTheme type customConstants would be
 * optional, and the dark look couldn't read customConstants.radius directly. The titles name
 * faces.bold themselves because sourceOf builds text styles from defaultConstants, so the
 * fontBlack change alone wouldn't alter them. The handler radius 9 is half of the 18 given to Tumb
 * below, the ratio that turns a square into a circle; resize them together.
 */
export const harvik = {
  customColors: {
    MAIN: '#6688c8',
    MAIN_TOUCH: '#475f8c',
    ERROR: '#e31e24',
    BUTTON: '#c51f1f',
    BUTTON_TOUCH: '#ff312c',
    MIST80: '#222222',
    MIST30: '#b4b9c1',
    MIST15: '#d5ddeb',
    MIST10: '#dde4ef',
    MIST5: '#f4f6fa',
    WHITE: '#fffefe',
    OUTGOING: '#849fd3',
    INCOMING: '#91da58',
    MISSED: '#ff6768',
    TXT_HEAD: '#222222',
    TXT_LINKS: '#2b539b',
    TAB_BUTTON: '#c51f1f',
    TAB_ICONS: '#222222',
    TAB_BACKGROUND: '#ffffff',
    ADD: '#3abc31',
    REMOVE: '#e31e24',
    CRITICAL: '#FF6166',
    ELEVATED_CONTENT: '#2e519b',
    SLIGHTLY_ELEVATED: '#2b539b',
    TOUCH_OVERLAY_SHADOW: '#222222',
    SPLASHSCREEN: '#C51F1F',
    EVENT_CORRECT: '#92DE22',
    ADDITIONAL_GRADE: '#ffd5d4',
    DATE_SELECT: '#6688c8',
  },
  customConstants: {
    borderRadius,
    borderRadiusLarge: borderRadius,
    popupBorderRadius: borderRadius,
    fontBlack: isIos ? defaultConstants.fontBlack : defaultConstants.fontBold,
    text: {
      title: { main: { ...faces.bold, fontSize: 33 }, subtitle: faces.bold, empty: faces.bold, navBar: faces.bold },
      body: { accent: isIos ? faces.semiBold : faces.medium },
      button: {
        primary: isIos ? faces.medium : faces.normal,
        secondary: isIos ? faces.medium : faces.normal,
        switcher: { ...faces.medium, fontSize: isIos ? 13 : 14 },
        navBar: isIos ? faces.bold : faces.medium,
        popup: { fontSize: isIos ? 14 : 16 },
      },
    },
    radius: {
      button: { primary: 35, secondary: 35, search: 18, switcher: isIos ? 10 : 4 },
      calendar: 15,
      row: { default: isIos ? 8 : 4, big: 8 },
      input: { textField: isIos ? 4 : 6, search: 18 },
      plate: 20,
      dialog: isIos ? 20 : 4,
      dropdown: isIos ? 8 : 4,
      tabBar: 15,
      player: { handler: 9 },
    },
  },
  // Reads the merged source, so constants.radius.dialog gives Popup 20 on iOS and 4 on Android,
  // and colors.WHITE is this look's #fffefe rather than the default white.
  customTheme: own => {
    // own is kept as well as its parts, since three shared helpers take the whole source.
    const { colors, constants } = own
    // CRITICAL marks attention in popups, iOS input borders, validation errors and the badge on
    // icons, so one colour change covers them. The two button kinds cast different shadows: Button
    // uses the ready slightlyElevated and elevationSmall constants, WhiteButton one tinted with
    // ELEVATED_CONTENT. StatisticNavigator has a radius of 11 on iOS but falls back to the common
    // 4 on Android.
    return {
      MainHeader: { fontSizeLarge: isIos ? 33 : 34 },
      TabBar: { height: 61, shadow: tabBarShadow(own) },
      Button: {
        letterSpacing: 1,
        shadow: shadowStyle(constants.iosShadows.slightlyElevated, constants.androidShadows.elevationSmall),
        textTransform: 'uppercase',
      },
      Popup: { borderRadiusLarge: constants.radius.dialog, attentionColor: colors.CRITICAL },
      AndroidPopup: { underlayColorText: colorWithOpacity(colors.TOUCH_OVERLAY_SHADOW, 18) },
      IosInput: { borderColorError: colors.CRITICAL },
      WhiteButton: {
        backgroundColor: colors.WHITE,
        borderWidth: 0,
        textColor: colors.ELEVATED_CONTENT,
        SelectedTextColor: colors.ELEVATED_CONTENT,
        letterSpacing: 1,
        textTransform: 'uppercase',
        underlayColor: colorWithOpacity(colors.TOUCH_OVERLAY_SHADOW, 18),
        shadow: whiteButtonShadow(own),
      },
      StatisticNavigator: {
        textColor: colors.MAIN,
        backgroundColorTouch: colorWithOpacity(colors.TXT_HEAD, 10),
        textTransform: 'uppercase',
        borderRadius: isIos ? 11 : constants.borderRadius,
      },
      SectionHeader: { fontSize: isIos ? 22 : 20 },
      Player: { Tumb: { width: 18, height: 18, borderColor: colors.MIST15 } },
      NoCalls: { borderRadius: 20 },
      Search: { textTransform: 'uppercase', buttonTextColor: colors.TAB_BACKGROUND },
      SplashScreen: { indicatorColor: colors.MAIN, backgroundColor: colors.WHITE },
      LoginIcon: { width: 217, height: 23, paddingBottom: 0 },
      effectiveSale: { background: colors.BUTTON },
      StatisticSwiper: lightSwiper(own),
      TabSwitcher: {
        IosTab: {
          textTransform: 'uppercase',
          inactiveTextColor: colors.MAIN,
          touchTextColor: colors.MAIN_TOUCH,
        },
        AndroidTab: { touchTextColor: colors.MAIN_TOUCH },
      },
      ValidationError: { backgroundColor: colors.CRITICAL },
      IconWithAddition: { additionBackgroundColor: colors.CRITICAL },
      CustomErrorAlert: { errorColor: colors.MIST80 },
    }
  },
} satisfies PartnerTheme
