/*
 * Two dark looks, written as differences that sourceOf lays over the default colours and
 * constants. The first names its greys itself and leaves the other colours to the defaults; the
 * second starts from harvik's light palette and replaces what must change. Both take in the zeroed
 * shadows, which are merged after the ones getShadows makes from the colours, so the zeros win.
 * The section functions then read the finished colours and constants, which is why a palette
 * change reaches them without further edits, except where a colour is written out as a literal.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import { shadowStyle } from '../shadows'
import { harvik } from './harvik'
import type { PartnerTheme } from './partnerTheme'

/** Nothing casts a shadow in the dark. */
const noShadows = {
  androidShadows: { elevationSmall: 0, elevationMedium: 0, elevationSemiBig: 0, elevationBig: 0, tabBar: 0 },
  iosShadows: {
    elevated: { shadowOpacity: 0 },
    slightlyElevated: { shadowOpacity: 0 },
    primaryButton: { shadowOpacity: 0 },
    historyCardPlayer: { shadowOpacity: 0 },
    tabBar: { shadowOpacity: 0 },
  },
}

/**
 * Softer than the look's TEXT, #f2f2f2, so headings don't glare on #1f1f1f. It equals MIST80 below
 * but isn't tied to it: changing one leaves the titles or the icons on the old grey.
 */
const TEXT_TITLE = '#c1c1c1'

/**
 * Colours not named here, such as MAIN, BUTTON and RGB_BLACK, come from defaultColors.
 * BACKGROUND_POPUP and MIST5 share #2a2a2a, one step lighter than the background: with no shadows,
 * a difference in brightness is what sets a popup apart from the page.
 */
export const duskvaneDark: PartnerTheme = {
  customColors: {
    BACKGROUND: '#1f1f1f',
    BACKGROUND_POPUP: '#2a2a2a',
    TEXT: '#f2f2f2',
    ADDITIONAL_EMOTIONAL: '#d48e1b',
    ADDITIONAL_GRADE: '#bb85d4',
    CRITICAL: '#f62434',
    MIST80: '#c1c1c1',
    MIST30: '#999999',
    MIST15: '#454545',
    MIST10: '#353535',
    MIST5: '#2a2a2a',
  },
  customConstants: noShadows,
  // The NewsCard fields are one background colour at three strengths: full, 70 and 0. Keep them on
  // the same colour, or a fade between them would show a tint. StatisticForm is less see-through
  // on Android, 0.95 against 0.8, and the loading indicator there takes the dim MIST15 (#454545)
  // where iOS takes TEXT (#f2f2f2).
  customTheme: ({ colors }) => ({
    colorScheme: 'dark',
    MainHeader: { enabledIosBlur: false, backgroundColorGray: colors.BACKGROUND },
    SectionHeader: { enabledIosBlur: false, textColor: TEXT_TITLE },
    DatePicker: { header: { enabledIosBlur: false, enabledTopLine: true } },
    DropDown: { backgroundColor: colors.MIST10 },
    GradientHeader: { colorFrom: colorWithOpacity(colors.MIST30, 7) },
    QRScanner: {
      backgroundColor: colorWithOpacity(colors.BACKGROUND_POPUP, 80),
      backgroundColorPage: colors.BACKGROUND,
      textColor: colors.TEXT,
    },
    LoadingIndicator: { color: isIos ? colors.TEXT : colors.MIST15 },
    SwitchPane: { backgroundColorDisable: colors.MIST10 },
    StatusBar: { content: 'light' },
    NoContentScreen: { backgroundColor: colors.BACKGROUND, colorH1: TEXT_TITLE },
    StatisticForm: { backgroundColor: isIos ? 'rgba(19, 19, 19, 0.8)' : 'rgba(19, 19, 19, 0.95)' },
    BarChartWithLabels: { backgroundColorActive: 'rgb(19, 19, 19)', backgroundColor: colors.BACKGROUND_POPUP },
    NewsCard: {
      backgroundOpacityFull: colors.BACKGROUND,
      backgroundOpacity: colorWithOpacity(colors.BACKGROUND, 0),
      backgroundOpacityMiddle: colorWithOpacity(colors.BACKGROUND, 70),
    },
    BasicLightBox: { background: colorWithOpacity(colors.RGB_BLACK, 50) },
    PopupTitle: { textColor: TEXT_TITLE },
    CommonTitle: { textColor: TEXT_TITLE },
    OnboardingCard: { textColor: TEXT_TITLE },
    BlackBox: { iconColor: colors.MIST80 },
    HistoryCard: { audioAreaBackground: colors.MIST10 },
    EmptyData: { lineBackgroundColor: colors.MIST10 },
    Player: {
      sliderBackgroundColor: colors.MIST80,
      Divider: { color: colors.MIST80, disabledColor: colorWithOpacity(colors.MIST80, 20) },
    },
  }),
}

/**
 * The spread comes first so that the dark values below win; what isn't repeated stays harvik's,
 * such as BUTTON #c51f1f and WHITE #fffefe. Of harvik's constants just radius is copied, so a
 * change to its text or fontBlack doesn't reach this object. That copy is shallow: plate, dialog
 * and dropdown are replaced, while groups such as button and input come over whole. On Android
 * plate thus goes from 20 to 8 and dropdown from 4 to 8; on iOS both keep harvik's numbers.
 */
export const harvikDark: PartnerTheme = {
  customColors: {
    ...harvik.customColors,
    MAIN: '#6688C8',
    MIST80: '#CFCFD1',
    MIST30: '#55555D',
    MIST15: '#3E3E46',
    MIST10: '#25252F',
    MIST5: '#151520',
    BACKGROUND: '#0D0D18',
    BACKGROUND_POPUP: '#151520',
    TXT_HEAD: '#CFCFD1',
    TXT_LINKS: '#284C8D',
    TEXT: '#CFCFD1',
    DATE_SELECT: '#5D7BB6',
    TAB_BACKGROUND: '#191924',
    TAB_ICONS: '#CFCFD1',
    ADD: '#35AA2E',
    REMOVE: '#CD1C22',
    INCOMING: '#66CB44',
    MISSED: '#F14346',
    OUTGOING: '#7594CE',
    ADDITIONAL_EMOTIONAL: '#FB9C00',
    ADDITIONAL_GRADE: '#FFACAA',
    BOOKMARK: '#D4533C',
    CRITICAL: '#FF4A4D',
  },
  customConstants: {
    ...noShadows,
    radius: {
      ...harvik.customConstants.radius,
      plate: isIos ? 20 : 8,
      dialog: isIos ? 20 : 4,
      dropdown: 8,
    },
  },
  // This doesn't call harvik's customTheme, so fields both looks need, such as the LoginIcon size,
  // the uppercase buttons and the CRITICAL colours, are written again and must be kept in step by
  // hand. The Button shadow is built from constants that noShadows has zeroed: shadowOpacity 0 and
  // elevationSmall 0.
  customTheme: ({ colors, constants }) => {
    // One touch tint, made from MAIN (#6688C8), for rows, search, icons, the statistic navigator
    // and dropdowns, so that they answer a touch alike.
    const touched = colorWithOpacity(colors.MAIN, 14)
    // BlackBox differs by platform: iOS lays MIST10 at 40, Android black at 80, so Android leans
    // less on the blur to hide what lies behind. WhiteButton is a dark button here despite its
    // name: #323241, going to #25252f under a touch, with WHITE words.
    return {
      colorScheme: 'dark',
      MainHeader: { enabledIosBlur: false, backgroundColorGray: colors.BACKGROUND },
      SectionHeader: { enabledIosBlur: false },
      DatePicker: { header: { enabledIosBlur: false } },
      NewsCard: {
        backgroundOpacityFull: colors.BACKGROUND,
        backgroundOpacity: colorWithOpacity(colors.BACKGROUND, 0),
        backgroundOpacityMiddle: colorWithOpacity(colors.BACKGROUND, 70),
      },
      StatusBar: { content: 'light' },
      effectiveSale: { background: colors.BUTTON, text: colors.WHITE },
      UniversalRow: { underlayColor: touched },
      Tab: { borderRadiusOutside: 0 },
      Search: { backgroundColorTouched: touched },
      TouchableIcon: { backgroundColorTouch: touched },
      StatisticNavigator: { backgroundColorTouch: touched },
      WhiteButton: {
        backgroundColor: '#323241',
        underlayColor: '#25252f',
        textTransform: 'uppercase',
        letterSpacing: 1,
        borderWidth: 0,
        SelectedTextColor: colors.WHITE,
        textColor: colors.WHITE,
      },
      Button: {
        textColor: colors.WHITE,
        letterSpacing: 1,
        shadow: shadowStyle(constants.iosShadows.slightlyElevated, constants.androidShadows.elevationSmall),
        textTransform: 'uppercase',
      },
      StatisticForm: { backgroundColor: colorWithOpacity(colors.MIST10, 80), blur: { type: 'dark', amount: 5 } },
      BlackBox: {
        backgroundColor: isIos ? colorWithOpacity(colors.MIST10, 40) : colorWithOpacity('#000000', 80),
        blur: { type: 'dark', amount: 13 },
      },
      LoadingIndicator: { color: colors.TEXT },
      DropDown: { backgroundColor: colors.MIST10, touchEffect: touched },
      SwitchPane: { backgroundColorDisable: colors.MIST10 },
      BasicLightBox: { background: colorWithOpacity(colors.RGB_BLACK, 60) },
      EmptyData: { lineBackgroundColor: colors.MIST10 },
      HistoryCard: { audioAreaBackground: colors.MIST10 },
      GradientHeader: { colorFrom: '#1A1A24' },
      QRScanner: {
        backgroundColor: colorWithOpacity(colors.BACKGROUND_POPUP, 80),
        backgroundColorPage: colors.BACKGROUND,
        textColor: colors.TEXT,
      },
      Popup: { borderRadiusLarge: constants.radius.dialog, attentionColor: colors.CRITICAL },
      ValidationError: { backgroundColor: colors.CRITICAL },
      IconWithAddition: { additionBackgroundColor: colors.CRITICAL },
      IosInput: { borderColorError: colors.CRITICAL },
      CustomErrorAlert: { errorColor: colors.MIST80 },
      Player: {
        sliderBackgroundColor: colors.MIST80,
        Divider: { color: colors.MIST80, disabledColor: colorWithOpacity(colors.MIST80, 20) },
      },
      LoginIcon: { width: 217, height: 23, paddingBottom: 0 },
    }
  },
}
