/*
 * Computes the default look of the general controls from a palette and a set of constants.
 * controlSections only reads its argument and returns a new object, so a changed palette takes
 * effect only after another call. Plain colours are copied over, translucent ones go through
 * touchLayer or colorWithOpacity, and shadows through shadowStyle, which picks the form for the
 * look in force. The partner themes use the same section and field names in their customTheme
 * results, so renaming one here means renaming it there.
 */
import { isIos } from '@/platform/look'

import { colorWithOpacity, touchLayer } from '../colors'
import { shadowStyle } from '../shadows'
import type { ThemeSource } from './source'

/**
 * Fields that start as 'none' are cast to this type. Without the cast they would be inferred as
 * plain string, and with a const assertion they would admit nothing but 'none', while ulvara sets
 * 'uppercase' on its buttons.
 */
export type TextTransform = 'none' | 'uppercase'

/** Buttons, headers, titles, switches, tabs and choosers. */
export function controlSections({ colors, constants }: ThemeSource) {
  // The two shadow sets are meant to go into shadowStyle as a pair, and it uses just one of them.
  // For Button the Android look gets elevation 6; the iOS look gets a boxShadow of 0px 8px 10px in
  // the BUTTON colour at 33 percent, from the opacity 0.33. With undefined in first place the iOS
  // look has no shadow, and shadowStyle(undefined) alone gives an empty style on both, which keeps
  // the field present for a theme to fill.
  const { text, radius, iosShadows, androidShadows } = constants
  // Fields cast from undefined are optional overrides; the cast keeps their type open to a real
  // value, and their readers must handle undefined. The switch differs by look: on iOS a 28 knob
  // sits in a 31 bar with 1.5 to spare above and below, elsewhere a 20 knob overhangs a 16 bar by
  // 2 on each side. The accent moves with it: the iOS look puts MAIN on the bar under a white
  // knob, the other puts it on the knob over a bar of MAIN at 50 percent.
  return {
    Button: {
      fontSize: text.button.primary.fontSize,
      fontStyles: text.button.primary.fontStyle,
      letterSpacing: 0,
      textColor: colors.WHITE,
      textColorDisable: colors.MIST30,
      loadingIndicatorColor: colors.MIST30, // seen on the disabled face
      textTransform: 'none' as TextTransform,
      backgroundColor: colors.BUTTON,
      backgroundColorDisable: colors.MIST5,
      borderColor: colors.BUTTON,
      borderWidthDisable: 1,
      borderColorDisable: colors.MIST15,
      buttonWidth: constants.widthWithPadding,
      underlayColor: colors.BUTTON_TOUCH,
      borderRadius: radius.button.primary,
      shadow: shadowStyle(iosShadows.primaryButton, androidShadows.elevationMedium),
    },
    WhiteButton: {
      textTransform: 'none' as TextTransform,
      fontSize: text.button.secondary.fontSize,
      fontStyles: text.button.secondary.fontStyle,
      indicatorColor: colors.MIST30,
      textColor: colors.TEXT,
      textColorDisable: colors.MIST30,
      SelectedTextColor: colors.TEXT,
      borderColor: colors.TEXT,
      disableBorderOnTouch: false,
      /** The border of a pressed button with `disableBorderOnTouch`; without it `underlayColor`. */
      SelectedBorderColor: undefined as string | undefined,
      borderColorDisable: colors.MIST15,
      backgroundColor: 'transparent',
      backgroundColorDisable: colors.MIST5,
      underlayColor: touchLayer(colors),
      height: 50,
      borderWidth: 1,
      letterSpacing: 0,
      borderRadius: radius.button.secondary,
      /** While the button is not pressed. */
      shadow: shadowStyle(undefined),
    },
    TouchableIcon: {
      size: 40,
      backgroundColorTouch: colors.MIST15,
    },
    NavButton: {
      textColor: colors.MAIN,
      leftRightPadding: 12,
      height: constants.navigatorHeight,
      fontSize: text.button.navBar.fontSize,
      fontStyles: text.button.navBar.fontStyle,
    },
    LeftBackButton: {
      iconColorActive: colors.MAIN,
      iconColorDisabled: colors.MIST15,
    },
    MainHeader: {
      fontSize: text.title.navBar.fontSize,
      smallTextSize: text.body.comment.fontSize,
      fontStyles: text.title.navBar.fontStyle,
      textColor: colors.TEXT,
      height: constants.navigatorHeight,
      smallTextColor: colors.MIST30,
      fontSizeLarge: text.title.main.fontSize,
      fontStylesLarge: text.title.main.fontStyle,
      textColorLarge: colors.TXT_HEAD,
      borderColor: colors.MIST10,
      backgroundColor: colors.BACKGROUND,
      backgroundColorGray: colors.MIST5,
      padding: 42,
      paddingLarge: 0,
      androidBackgroundColor: colors.BACKGROUND,
      androidShadow: shadowStyle(undefined, androidShadows.elevationSemiBig),
      enabledIosBlur: true,
    },

    SectionHeader: {
      fontSize: text.title.subtitle.fontSize,
      fontStyles: text.title.subtitle.fontStyle,
      backgroundColor: colors.BACKGROUND,
      textColor: colors.TEXT,
      androidShadow: shadowStyle(undefined, androidShadows.elevationSemiBig),
      enabledIosBlur: true,
    },
    CommonTitle: {
      paddingTop: 30,
      paddingBottom: 20,
      fontSize: text.title.subtitle.fontSize,
      fontStyles: text.title.subtitle.fontStyle,
      textColor: colors.TEXT,
      smallTextColor: colors.MIST30,
      smallTextSize: constants.fonSize12,
    },
    UniversalH2: {
      marginTop: 0,
      marginBottom: 0,
      paddingHorizontal: 0,
      fontBold: text.body.accent.fontStyle,
      fontSize: text.body.accent.fontSize,
      lineHeight: text.body.accent.lineHeight,
      color: colors.TEXT,
    },
    PopupTitle: {
      fontSize: text.title.subtitle.fontSize,
      fontStyles: text.title.subtitle.fontStyle,
      textColor: colors.TEXT,
    },

    SwitchPane: {
      innerCircleStyle: shadowStyle(undefined, androidShadows.elevationSmall),
      barHeight: isIos ? 31 : 16,
      circleSize: isIos ? 28 : 20,
      circleActiveColor: isIos ? colors.WHITE : colors.MAIN,
      backgroundColorActive: isIos ? colors.MAIN : colorWithOpacity(colors.MAIN, 50),
      backgroundColor: colors.WHITE,
      backgroundColorDisable: colors.MIST5,
      /** Round the bar and the knob of a switch that is off: their own colours hardly differ from the ground. */
      borderColorOff: colors.MIST30,
      underlayColor: touchLayer(colors),
    },
    TabSwitcher: {
      padding: isIos ? constants.containerPadding : 0,
      fontStyle: text.button.switcher.fontStyle,
      fontSize: text.button.switcher.fontSize,
      lineHeight: text.button.switcher.lineHeight,
      activeColor: colors.MAIN,
      inactiveColor: colors.MIST5,
      touchColor: touchLayer(colors),
      // A pressed tab without a `touchTextColor` keeps its inactive colour.
      AndroidTab: {
        height: 52,
        padding: 12,
        underlineWidth: 4,
        activeTextColor: colors.MAIN,
        inactiveTextColor: colors.MIST30,
        touchTextColor: undefined as string | undefined,
      },
      IosTab: {
        height: 30,
        padding: 16,
        gap: 8,
        activeTextColor: colors.WHITE,
        inactiveTextColor: colors.TEXT,
        touchTextColor: undefined as string | undefined,
        textTransform: 'none' as TextTransform,
      },
    },
    DropDown: {
      borderRadius: radius.dropdown,
      backgroundColor: colors.BACKGROUND_POPUP,
      touchEffect: touchLayer(colors, 8),
      shadow: shadowStyle(undefined, androidShadows.elevationBig),
    },
    SwiperPagination: {
      roundColor: colors.TAB_ICONS,
      backColor: colors.MIST15,
      roundSize: 9,
    },

    Tab: {
      fontSize: constants.fonSize10,
      fontStyles: constants.fontBold,
      iconColor: colors.TAB_ICONS,
      iconActiveColor: colors.TAB_ICONS_SELECTED,
      backgroundColor: colors.TAB_BACKGROUND,
      backgroundColorActive: colors.TAB_BUTTON,
      backgroundColorBackground: colors.BACKGROUND,
      textColor: colors.TAB_ICONS,
      borderRadius: radius.tabBar,
      /** The outer corners of the first and last tab; without it `borderRadius`. */
      borderRadiusOutside: undefined as number | undefined,
      paddingLeft: 0,
      paddingRight: 0,
      focusedWidth: 10,
      /** Whether tabs that are not selected show their label. */
      haveFocus: true,
    },
    TabBar: {
      height: 60,
      borderTopWidth: 0,
      borderTopColor: colors.MIST5,
      backgroundColor: colors.TAB_BACKGROUND,
      shadow: shadowStyle(undefined),
    },
    StatusBar: { content: 'dark' as 'dark' | 'light' },
    SplashScreen: {
      indicatorColor: colors.WHITE,
      backgroundColor: colors.SPLASHSCREEN,
    },
  }
}
