import { StyleSheet } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'

/** The section of the look in force, both in the same words. */
const inputSection = ({ AndroidInput: android, IosInput: ios }: Theme) =>
  isIos
    ? { ...ios, marginTop: 0, paddingLeft: ios.textLeftPadding, borderRadius: ios.borderInputRadius, iconRight: 0 }
    : {
        ...android,
        marginTop: android.paddingTop,
        paddingLeft: android.textPaddingLeft,
        iconRight: android.iconRightPadding,
      }

export const makeInputStyles = (theme: Theme) => {
  const section = inputSection(theme)
  return {
    section,
    ...StyleSheet.create({
      wrapper: { width: '100%', maxWidth: section.width, marginTop: section.marginTop },
      disabled: { opacity: 0.5 },
      field: {
        ...theme.constants.fontNormal,
        width: '100%',
        // The least, not the only one: a big text size needs more.
        minHeight: section.height,
        paddingVertical: section.textPaddingTopBottom,
        paddingLeft: section.paddingLeft,
        borderRadius: section.borderRadius,
        backgroundColor: section.backgroundColor,
        fontSize: section.fontSize,
        outlineStyle: 'solid',
        outlineWidth: 0,
      },
      icon: {
        position: 'absolute',
        right: section.iconRight,
        top: 0,
        width: 30,
        height: section.height,
        alignItems: 'center',
        justifyContent: 'center',
      },
      iconPressed: { opacity: 0.2 },
      error: isIos ? {} : { paddingTop: theme.AndroidInput.validationPaddingTop },
    }),
  }
}

export interface FieldState {
  focused: boolean
  disable: boolean
  wrong: boolean
  tooShort: boolean
  withBorder: boolean
  withoutRightIcon: boolean
}

/** The part of the look that follows what the user does. */
export function fieldStyle(section: ReturnType<typeof inputSection>, state: FieldState) {
  const roomForIcon = state.focused && !state.withoutRightIcon
  return {
    ...(isIos && state.withBorder && { paddingLeft: 10 }),
    color: textColor(section, state),
    borderColor: borderColor(section, state),
    borderWidth: isIos ? iosBorderWidth(state) : 1,
    paddingRight: (roomForIcon ? 33 : 10) + section.iconRight,
  }
}

function iosBorderWidth({ focused, disable, wrong, withBorder }: FieldState) {
  if (!withBorder) return 0
  return (focused || wrong) && !disable ? 2 : 1
}

function textColor(section: ReturnType<typeof inputSection>, { focused, disable, wrong, tooShort }: FieldState) {
  if (disable) return section.textColorDisabled
  return !focused && (wrong || tooShort) ? section.borderColorError : section.textColor
}

function borderColor(section: ReturnType<typeof inputSection>, { focused, disable, wrong, tooShort }: FieldState) {
  if (disable) return section.borderColor
  if (tooShort) return isIos ? section.borderColorError : section.borderColor
  if (wrong) return section.borderColorError
  return focused ? section.borderColorActive : section.borderColor
}
