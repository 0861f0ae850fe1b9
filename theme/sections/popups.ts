/*
 * Computes the default look of popups, notices, the card sheet and the date picker from a palette
 * and constants. popupSections returns the sections for both looks at once, AndroidPopup beside
 * IosPopup, and makes the platform choice only inside single values. It keeps no state, so the
 * result is as current as the source it was called with.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity, touchLayer } from '../colors'
import { shadowStyle } from '../shadows'
import type { ThemeSource } from './source'

/** Popups, notices, the card sheet and the date picker. */
export function popupSections({ colors, constants }: ThemeSource) {
  // A shadow given for one look only comes out empty on the other: IosPopup passes no height and
  // so gets no elevation on Android, and AndroidPopup passes no iOS shadow.
  const { text, radius, iosShadows, androidShadows } = constants
  // Popup takes its large radius from borderRadiusLarge on iOS but from popupBorderRadius
  // elsewhere, so a theme must set both to control it. BlackBox follows the palette only on iOS;
  // elsewhere it is black at 80 percent, and its width is the device width less 16, so 344 on a
  // screen 360 wide. calendarHeight is a seventh of the padded width less 7, rounded: 350 gives 50
  // - 7 = 43.
  return {
    Popup: {
      fontSize: text.title.subtitle.fontSize,
      titleFont: text.title.subtitle.fontStyle,
      textSpacerHeight: 10,
      backgroundColor: colors.BACKGROUND_POPUP,
      iconActiveColor: colors.MAIN,
      borderRadiusLarge: isIos ? constants.borderRadiusLarge : constants.popupBorderRadius,
      attentionColor: colors.ERROR,
    },
    AndroidPopup: {
      underlayColorText: touchLayer(colors),
      borderRadiusText: 25,
      paddingLeftRight: 24,
      width: 280,
      iconPaddingTopBottom: 30,
      textPaddingTop: 18,
      buttonWrapperPaddingBottom: 26,
      buttonFontSize: text.button.popup.fontSize,
      buttonColor: colors.TEXT,
      buttonMarginLeft: 24,
      titleLineHeight: 22,
      buttonTextFontWeight: text.button.popup.fontStyle,
      fontSize: text.title.subtitle.fontSize,
      titleFont: text.title.subtitle.fontStyle,
      backgroundColor: colors.BACKGROUND_POPUP,
      borderRadius: constants.popupBorderRadius,
      elevation: shadowStyle(undefined, androidShadows.elevationBig),
    },
    IosPopup: {
      shadow: shadowStyle(iosShadows.elevated),
    },
    PopupLeftIcon: {
      titleFontStyle: constants.fontBlack,
      titleFontSize: constants.fonSize20,
      titleColor: colors.TEXT,
      subTitleFontStyle: constants.fontNormal,
      subTitleFontSize: constants.fonSize12,
      subTitleColor: colors.MIST30,
      backgroundColor: colors.BACKGROUND_POPUP,
      fontStyle: constants.fontBold,
      shadow: shadowStyle(iosShadows.elevated),
    },
    PopupCheckList: {
      borderRadius: radius.dialog,
      backgroundColor: colors.BACKGROUND_POPUP,
      iconColor: colors.MAIN,
    },
    BlackBox: {
      color: colors.WHITE,
      fontSize: constants.fonSize16,
      fontStyles: constants.fontNormal,
      boxWidth: isIos ? 251 : constants.deviceWidth - 16,
      borderRadius: radius.notification,
      backgroundColor: colorWithOpacity(isIos ? colors.BLURED_BACKGROUND_DARK : '#000000', 80),
      iconColor: colors.WHITE,
      paddingTopBottom: isIos ? 30 : constants.contentPadding,
      blur: { type: 'light' as 'light' | 'dark', amount: 4 },
    },
    CustomErrorAlert: {
      errorColor: colors.CRITICAL,
    },
    BasicLightBox: {
      background: colorWithOpacity(colors.RGB_BLACK, 30),
    },
    SwiperCard: {
      borderRadius: radius.callCard,
      draggableIconBackgroundColor: colors.MIST30,
      backgroundColor: colors.BACKGROUND_POPUP,
    },
    DatePicker: {
      header: {
        paddingTop: constants.contentPaddingSmall,
        fonsSize: constants.fonSize14,
        dayOffColor: colors.ERROR,
        enabledIosBlur: true,
        enabledTopLine: false,
      },
      calendar: {
        selectedItemBackgroundColor: colors.DATE_SELECT,
        selectedItemTextColor: colors.WHITE,
        defaultItemTextColor: colors.TEXT,
        disabledItemTextColor: colors.MIST30,
        borderRadius: radius.calendar,
        calendarHeight: Math.round(constants.widthWithPadding / 7 - 7),
      },
    },
  }
}
