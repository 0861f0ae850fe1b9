import { StyleSheet, type ViewStyle } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'

/** The free space around a row's highlight. */
export const WHITE_SPACE = 5
export const PADDING_TOP = 14
const PADDING_BOTTOM = 13

/** What a row's side button takes. */
export const SIDE_BUTTON = 35

/** What all list rows have in common. */
export const makeRowStyles = ({ constants, UniversalRow: theme }: Theme) => {
  const side = constants.containerPadding

  return StyleSheet.create({
    row: {
      alignSelf: 'stretch',
      margin: WHITE_SPACE,
      paddingTop: PADDING_TOP,
      paddingBottom: PADDING_BOTTOM,
      paddingHorizontal: side - WHITE_SPACE,
      borderRadius: theme.borderRadius,
    },
    edgeToEdge: {
      margin: 0,
      paddingTop: PADDING_TOP + WHITE_SPACE,
      paddingBottom: PADDING_BOTTOM + WHITE_SPACE,
      paddingHorizontal: side,
      borderRadius: 0,
    },
    lit: { backgroundColor: theme.underlayColor },

    // They lie over the row's ends, and leave its touches to it.
    leftSlot: { ...slot, left: side - WHITE_SPACE },
    rightSlot: { ...slot, right: side - WHITE_SPACE },
    besideButton: { right: side - WHITE_SPACE + SIDE_BUTTON },
    /** For a slot whose surroundings include the free space. */
    fromEdge: { marginHorizontal: WHITE_SPACE, ...(isIos && { marginTop: WHITE_SPACE }) },

    text: {
      ...theme.leftTextWeight,
      flexGrow: 1,
      flexShrink: 1,
      marginLeft: theme.leftTextMarginLeft,
      color: theme.textColor,
      fontSize: theme.textSize,
      lineHeight: 22,
      textAlign: theme.justifyContent === 'center' ? 'center' : theme.leftTextAlign,
    },
    bold: constants.fontBold,
    smallText: {
      ...constants.fontNormal,
      flexShrink: 1,
      color: theme.smallTextColor,
      fontSize: theme.smallTextSize,
      lineHeight: 16,
    },
  })
}

/** What lies over a row is as high as an icon, unless it says something else. */
export const SLOT_HEIGHT = 30

/** In the iOS look icons stand beside the first line, else in the middle of the row. */
const slot: ViewStyle = {
  position: 'absolute',
  pointerEvents: 'none',
  ...(isIos ? { top: PADDING_TOP - 4 } : { top: '50%', marginTop: -SLOT_HEIGHT / 2 }),
}
