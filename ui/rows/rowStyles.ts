import { StyleSheet, type ViewStyle } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'

/** The free space around a row's highlight. */
export const WHITE_SPACE = 5
export const PADDING_TOP = 14
const PADDING_BOTTOM = 13
const LINE_HEIGHT = 22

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
      lineHeight: LINE_HEIGHT,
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

/** Of who called: a text beside a number or a big name goes below it, where it would break it. */
export const staysWhole = (name: string, hasBigTexts = false) => hasBigTexts || /^\+?\d/.test(name)

/** What lies over a row is as high as an icon, unless it says something else. */
export const SLOT_HEIGHT = 30

/**
 * Where icons lie over a row's ends, and leave its touches to it. In the iOS look they stand beside the first line,
 * however big its text is, else in the middle of the row.
 */
export function useIconSlots(): ReturnType<typeof makeSlots> & { hasBigTexts?: boolean } {
  const slots = useStyles(makeSlots)
  const { fontScale } = useScreenSize()
  if (fontScale === 1) return slots // the same for thousands of rows

  const hasBigTexts = fontScale > 1
  if (!isIos) return { ...slots, hasBigTexts }

  const top = topOfSlot(fontScale)
  return { leftSlot: { ...slots.leftSlot, top }, rightSlot: { ...slots.rightSlot, top }, hasBigTexts }
}

const topOfSlot = (fontScale: number) => PADDING_TOP + (LINE_HEIGHT * fontScale - SLOT_HEIGHT) / 2

const makeSlots = ({ constants }: Theme) => {
  const end = constants.containerPadding - WHITE_SPACE
  const slot: ViewStyle = {
    position: 'absolute',
    pointerEvents: 'none',
    ...(isIos ? { top: topOfSlot(1) } : { top: '50%', marginTop: -SLOT_HEIGHT / 2 }),
  }
  return StyleSheet.create({ leftSlot: { ...slot, left: end }, rightSlot: { ...slot, right: end } })
}
