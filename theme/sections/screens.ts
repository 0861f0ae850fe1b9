/*
 * Computes the default look of pieces that serve a single feature, from the call history player to
 * charts, sign-in and the avatar. screenSections maps one source to one new object and changes
 * nothing outside it, so it can be called again for each palette. Most values come straight from
 * the palette, the text styles or the radii, and a theme changes them by changing those. A few are
 * literals, and a theme that wants them different has to override the section itself, as sorvenet,
 * torvik and ulvara do for StatisticSwiper.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity } from '../colors'
import { shadowStyle } from '../shadows'
import type { ThemeSource } from './source'

/** Pieces that belong to one feature: calls, statistics, dashboard, news, finance, sign-in, employees. */
export function screenSections({ colors, constants }: ThemeSource) {
  // Whole text styles are spread into RecordAudio and RecordRecommendation, with color written
  // after the spread so that it wins over any colour in the style. The HistoryCard shadow has a
  // negative offset and therefore falls upwards on iOS: historyCardPlayer becomes 0px -4px 15px in
  // ELEVATED_CONTENT at 8 percent, from the opacity 0.08, while the Android look gets elevation
  // 24. Where a shadow lists both forms, a change to one leaves the other look as it was, so the
  // two have to be adjusted separately.
  const { text, radius, iosShadows, androidShadows } = constants
  // Fades end in the ground colour at opacity 0, not in 'transparent', which is transparent black
  // and can grey the middle of a gradient; GradientHeader and NewsCard rely on this. In
  // RecordAudio a radius of 1000 far exceeds half of any size there and so makes a circle: the 45
  // start button inside the 55 ring with its border of 1 leaves a gap of 4 all round. The stop
  // button, 25 with radius 5, stays a rounded square. The Divider height is a const because a
  // plain string type would not be accepted as a percentage size.
  return {
    HistoryCard: {
      audioAreaBackground: colors.BACKGROUND_POPUP,
      shadow: shadowStyle(iosShadows.historyCardPlayer, androidShadows.elevationBig),
    },
    HistoryNote: {
      deleteButtonColor: colors.REMOVE,
      LengthCounter: { size: constants.fonSize12, font: constants.fontNormal, color: colors.MIST30 },
    },
    Bookmark: {
      colorOn: colors.BOOKMARK,
    },
    Player: {
      iconColor: colors.MIST80,
      sliderBackgroundColor: colors.MIST10,
      disableColor: colors.MIST30,
      sliderHeight: 8,
      borderRadius: radius.player.timeLine,
      ProgressBar: { height: 40 },
      Tumb: {
        width: 24,
        height: 24,
        backgroundColor: colors.WHITE,
        borderColor: colors.MIST30,
        borderWidth: 1,
        borderRadius: radius.player.handler,
      },
      Time: { width: 42, color: colors.MIST30, fontStyle: constants.fontNormal, fontSize: constants.fonSize12 },
      Divider: { height: '50%' as const, width: 2, color: colors.MIST5, disabledColor: colors.MIST5 },
    },
    Share: {
      backgroundColor: colorWithOpacity('#f8f8f8', 80),
      underlayColor: colorWithOpacity('#e6e6e6', 90),
    },
    ShareIcon: {
      size: 30,
    },
    ScrollToStartButton: {
      size: 58,
      backgroundColor: colors.BACKGROUND_POPUP,
    },
    RecordAudio: {
      title: { ...text.title.subtitle, color: colors.TEXT },
      time: { ...text.body.critical, color: colors.TEXT },
      buttonBorder: { size: 55, width: 1, radius: 1000, color: colors.MIST15 },
      button: { start: { size: 45, radius: 1000 }, stop: { size: 25, radius: 5 }, color: colors.CRITICAL },
      wave: { size: 90, color: colors.MIST30 },
    },
    RecordRecommendation: {
      box: { padding: constants.containerPadding, radius: radius.notification, backgroundColor: colors.MIST5 },
      text: { ...text.body.critical, color: colors.TEXT },
    },

    StatisticNavigator: {
      height: constants.tabMenuHeight,
      fontSize: text.button.switcher.fontSize,
      fontStyles: text.button.switcher.fontStyle,
      textTransform: 'none' as 'none' | 'uppercase',
      backgroundColor: colors.MIST5,
      backgroundColorSelected: colors.MAIN,
      backgroundColorEmpty: colors.MIST5,
      backgroundColorTouch: colors.MIST15,
      textColor: colors.TEXT,
      textColorSelected: colors.WHITE,
      borderRadius: constants.borderRadius,
      buttonBorderRadius: radius.button.switcher,
    },
    StatisticForm: {
      backgroundColor: colors.BLURED_BACKGROUND_DARK,
      borderRadius: constants.borderRadiusLarge,
      color: colors.WHITE,
      colorDisable: colors.MIST30,
      fontSize: constants.fonSize16,
      lineHeight: 22,
      borderColor: '#454545',
      blur: { type: 'light' as 'light' | 'dark', amount: 3 },
    },
    StatisticEmployeeBlock: {
      percentPaddingLeft: 69,
      percentPaddingTop: 19,
    },
    LeftRightPercentLine: {
      textSize: constants.fonSize16,
      textColor: colors.TEXT,
      subTextSize: constants.fonSize12,
      subTextColor: colors.MIST30,
      lineHeight: 4,
      borderRadius: constants.borderRadius,
    },
    BarChartWithLabels: {
      height: 220,
      labelColor: colors.TEXT,
      weekendsColor: colors.ERROR,
      weekendsColorWithOpacity: colorWithOpacity(colors.ERROR, 30),
      labelColorWithOpacity: colorWithOpacity(colors.TEXT, 30),
      fontStyles: constants.fontBold,
      fontSize: constants.fonSize14,
      emptyColor: colors.MIST10,
      borderRadius: radius.plate,
      backgroundColor: 'transparent',
      backgroundColorActive: 'transparent',
    },
    EmptyData: {
      textColor: colors.MIST30,
      fontSize: constants.fonSize22,
      fontStyles: constants.fontBlack,
      lineBackgroundColor: colors.MIST5,
    },

    CircularChart: {
      backgroundColorTouch: 'rgba(0, 0, 0, 0)',
      activeOpacity: 0.3,
      borderRadius: constants.popupBorderRadius,
      incomingColor: colors.INCOMING,
      outgoingColor: colors.OUTGOING,
      missedColor: colors.MISSED,
      emptyColor: colors.MIST15,
      fontSize: constants.fonSize14,
      color: colors.TEXT,
      colorEmpty: colors.MIST30,
      CenterInfo: {
        fontSizeNumber: constants.fonSize34,
        colorNumber: colors.TEXT,
        fontSizeText: constants.fonSize14,
        colorText: colors.TEXT,
        fontStyles: constants.fontBold,
      },
    },
    NoCalls: {
      backgroundColor: colors.BACKGROUND_POPUP,
      fontSize: constants.fonSize22,
      circleColor: colors.MIST15,
      color: colors.MIST30,
      fontStyles: constants.fontBold,
      borderRadius: constants.borderRadiusLarge,
    },
    GradientHeader: {
      borderRadius: constants.borderRadiusLarge,
      paddingTop: constants.contentPadding,
      textPaddingTop: constants.contentPadding,
      textPaddingBottom: constants.contentPadding,
      textPaddingLeftRight: constants.containerPadding,
      colorFrom: colorWithOpacity(colors.ELEVATED_CONTENT, 7),
      colorTo: colorWithOpacity(colors.BACKGROUND, 0),
    },
    NewsCard: {
      backgroundOpacityFull: colors.WHITE,
      backgroundOpacity: colorWithOpacity(colors.WHITE, 0),
      backgroundOpacityMiddle: colorWithOpacity(colors.WHITE, 70),
      backgroundButton: colors.MIST5,
      fontButton: constants.fontMedium,
      fontTitle: text.title.subtitle.fontStyle,
      fontText: text.body.main.fontStyle,
      colorText: colors.TEXT,
    },
    ProgressBarStory: {
      height: 30,
      rightButtonColorWhite: colors.WHITE,
      rightButtonSize: 30,
    },
    StatisticSwiper: {
      backgroundColorInfoBlock: colorWithOpacity('#480061', 85),
      backgroundColorButton: colorWithOpacity('#480061', 85),
      background: colors.RGB_BLACK,
      colorText: colors.WHITE,
      margitTitle: 32,
      margitText: 8,
      marginInfoBlock: 24,
      littleMarginInfoBlock: 2,
    },
    RateStar: {
      width: 47,
      iconSize: 48,
      iconColorInactive: colors.MIST10,
      iconColorActive: colors.ATTENTION,
      labelTextSize: constants.fonSize12,
      labelTextColor: colors.MIST30,
    },

    CurrentTariff: {
      backgroundColor: colors.BACKGROUND_POPUP,
      shadow: shadowStyle(iosShadows.elevated, androidShadows.elevationBig),
    },
    effectiveSale: {
      background: colors.ATTENTION,
      text: colors.WHITE,
    },

    LoginIcon: {
      width: 122,
      height: 62,
      paddingTop: 31,
      paddingBottom: 12,
    },
    LoginSubTitle: {
      fontStyles: text.body.main.fontStyle,
      textColor: colors.TEXT,
      fontSize: text.body.main.fontSize,
      marginBottom: isIos ? 30 : 10,
    },
    LoginForm: {
      fontSizeHelp: constants.fonSize16,
      textColorHelp: colors.TEXT,
      fontStyles: constants.fontNormal,
    },
    OnboardingCard: {
      backgroundColor: colors.BACKGROUND,
      titleFont: text.title.subtitle.fontStyle,
      textColor: colors.TEXT,
      titleSize: text.title.subtitle.fontSize,
    },
    QRScanner: {
      backgroundColor: colorWithOpacity(colors.TEXT, 80),
      backgroundColorPage: colors.TEXT,
      markerOffsetX: 34,
      markerRadius: isIos ? 10 : 4,
      textOffsetX: 16,
      textRadius: isIos ? 10 : 4,
      lineHeight: 22,
      fontSize: text.body.main.fontSize,
      textColor: colors.WHITE,
    },

    AvatarImage: {
      marginTop: constants.contentPadding,
      backgroundColor: colors.BACKGROUND_POPUP,
      iconColorActive: colors.WHITE,
      backgroundColorActive: colors.MAIN,
      textColorError: colors.ERROR,
      shadow: shadowStyle(iosShadows.slightlyElevated, androidShadows.elevationSmall),
    },
  }
}
