import { Dimensions, type TextStyle } from 'react-native'

import { appWidth } from '@/platform/page'
import { fontFamily } from '@/platform/styles'
import { isIos } from '@/platform/look'

/** A face, ready to spread into a text style. Both fields are always set, so that one face replaces another whole. */
export interface FontStyle {
  fontFamily: string
  fontWeight: NonNullable<TextStyle['fontWeight']>
}

/** A font file of ours; its weight is in the file, so the style must not ask for one. */
export const fontFile = (file: string): FontStyle => ({ fontFamily: fontFamily(file), fontWeight: 'normal' })

const font = (weight: FontStyle['fontWeight'], file: string): FontStyle =>
  isIos ? { fontFamily: 'System', fontWeight: weight } : fontFile(file)

const deviceWidth = appWidth(Dimensions.get('window').width)

export const defaultConstants = {
  containerPadding: 16,
  contentPaddingSmall: 10,
  contentPadding: 20,
  contentPaddingLarge: 32,
  tabMenuHeight: 34,
  borderRadius: isIos ? 10 : 8,
  borderRadiusLarge: isIos ? 20 : 8,
  popupBorderRadius: isIos ? 16 : 4,
  bigLineHeight: 10,
  navigatorHeight: 60,

  deviceWidth,
  widthWithPadding: deviceWidth - 32,
  widthWithLargePadding: deviceWidth - 64,

  fonSize10: 10,
  fonSize12: 12,
  fonSize13: 13,
  fonSize14: 14,
  fonSize15: 15,
  fonSize16: 16,
  fonSize18: 18,
  fonSize20: 20,
  fonSize22: 22,
  fonSize25: 25,
  fonSize26: 26,
  fonSize28: 28,
  fonSize30: 30,
  fonSize33: 33,
  fonSize34: 34,

  fontBlack: font('900', 'Roboto-Black'),
  fontHeavy: font('800', 'Roboto-Bold'),
  fontBold: font('700', 'Roboto-Bold'),
  fontSemiBold: font('600', 'Roboto-Bold'),
  fontMedium: font('500', 'Roboto-Medium'),
  fontNormal: font('400', 'Roboto-Regular'),

  radius: {
    button: { primary: 100, secondary: 25, search: 100, switcher: 10 },
    calendar: 10,
    row: { default: isIos ? 10 : 8, big: isIos ? 20 : 16 },
    input: { textField: 4, search: 100 },
    plate: isIos ? 20 : 8,
    callCard: isIos ? 23 : 4,
    dialog: 16,
    dropdown: 4,
    notification: isIos ? 20 : 4,
    tabBar: isIos ? 15 : 8,
    player: { timeLine: 4, handler: 12 },
    divider: isIos ? 10 : 0,
  },
}
