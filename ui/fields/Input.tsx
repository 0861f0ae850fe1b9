/*
 * Draws a controlled text field with its error, its clear icon and its bottom line. The caller
 * owns the text: value comes in, is made readable if it is a phone number, and edits go out
 * through onChange and onChangeText. Only the focus is kept here; together with the error and
 * length checks it decides the look and whether the icon shows. Other props go straight to the
 * TextInput.
 */
import { useId, useImperativeHandle, useRef, useState } from 'react'
import { TextInput, View } from 'react-native'
import { isFillWithDefault } from '@/core/utils/collections'
import { isOverfull, readablePhone } from '@/core/utils/phones'
import { afterTouch } from '@/platform/afterTouch'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useStyles, useTheme } from '@/theme/useTheme'
import { logPress } from '../buttons/logPress'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { ValidationError, ValidationView } from '../texts/ValidationError'
import { InputIcon } from './InputIcon'
import { fieldStyle, makeInputStyles } from './inputLook'
import type { InputProps } from './inputProps'
import { useCursor } from './useCursor'

/**
 * Also holds when maxLength is 0, since the fallback is taken with ||.
 */
const LONGEST = 100

/** A text field of a form. */
export function Input({
  ref,
  name,
  value = '',
  defaultValue = '',
  maxLength,
  error,
  disable = false,
  required = false,
  minSymbols = false,
  min = 0,
  rigthIcon,
  withoutRightIcon = false,
  withBorder = false,
  disableBottomLineIos = false,
  autoFocus = false,
  editable = true,
  style,
  onChange,
  onChangeText,
  onCleanPress,
  handleOnFocus,
  handleOnBlur,
  ...field
}: InputProps) {
  const texts = useTexts()
  const { colorScheme } = useTheme()
  const { section, ...styles } = useStyles(makeInputStyles)
  // Starts as autoFocus, so such a field has its focused look from the first drawing.
  const [focused, setFocused] = useState(autoFocus)
  const errorId = useId()
  const input = useRef<TextInput>(null)
  // Gives the caller the TextInput itself, while this component keeps its own ref to it for the
  // cursor.
  useImperativeHandle(ref, () => input.current as TextInput, [])
  // From here on there are two texts: checks of emptiness and length use value, while the field,
  // the cursor and the phone limit use shown.
  const shown = shownValue(name, value)
  const keepCursor = useCursor(input, shown)

  // A required field that is empty counts as wrong from the start, even without an error to show.
  const wrong = Boolean(error) || (required && !value)
  // With min 3, "ab" is too short and "abc" is not. Without minSymbols, min has no effect.
  const tooShort = minSymbols && value.length < min
  const state = { focused, disable, wrong, tooShort, withBorder, withoutRightIcon }
  const isChanged = isFillWithDefault(value, defaultValue)

  // The caller hears of focus at once, but of blur through afterTouch. The field's own look
  // changes right away in both cases.
  const reportFocus = (next: boolean) => {
    logPress(next ? 'Input:handleOnFocus' : 'Input:handleOnBlur')
    setFocused(next)
    if (next) handleOnFocus?.()
    else if (handleOnBlur) afterTouch(handleOnBlur)
  }

  // The text disappears only when the caller passes an empty value back. onChange isn't called
  // here, so a caller that listens to it alone misses the clearing.
  const clear = () => {
    onChangeText?.('')
    onCleanPress?.('')
  }

  return (
    <View style={[styles.wrapper, disable && styles.disabled]}>
      <View>
        <TextInput
          accessibilityLabel={field.placeholder ?? name}
          accessibilityHint={typeof error === 'string' ? error : undefined}
          aria-disabled={disable}
          aria-invalid={wrong || tooShort}
          aria-describedby={error ? errorId : undefined}
          enablesReturnKeyAutomatically
          keyboardAppearance={colorScheme}
          placeholderTextColor={section.placeholderColor}
          {...field}
          ref={input}
          value={shown}
          maxLength={maxLength || LONGEST}
          autoFocus={autoFocus}
          editable={editable && !disable}
          onChange={event => {
            keepCursor(event)
            onChange?.(event)
          }}
          onChangeText={text => !(isPhone(name) && isOverfull(shown, text)) && onChangeText?.(text)}
          onFocus={() => reportFocus(true)}
          onBlur={() => reportFocus(false)}
          style={[styles.field, fieldStyle(section, state), style]}
        />
        {isChanged &&
          focused &&
          !disable &&
          !withoutRightIcon &&
          (rigthIcon ?? (
            <InputIcon
              icon={{ name: 'clear', color: section.rightButtonColor, size: section.rightButtonSize }}
              accessibilityLabel={texts.DROP}
              testID={field.testID && `${field.testID}-clear`}
              onPress={clear}
            />
          ))}
      </View>
      {typeof error === 'string' && error !== '' && (
        <View style={styles.error}>
          <ValidationView withoutBottom={!isIos}>
            <ValidationError id={errorId}>{error}</ValidationError>
          </ValidationView>
        </View>
      )}
      {isIos && !withBorder && !disableBottomLineIos && <HorisontalLine />}
    </View>
  )
}

/**
 * Under these names a text that isOverfull finds too long is not passed on, so value stays as it
 * was. "blacklist" has this limit but is shown unformatted.
 */
const isPhone = (name?: string) => !!name && ['telnum', 'phone', 'blacklist'].includes(name)

/**
 * "79261234567" becomes "+7 (926) 123-45-67". Edits start from this shown form, so onChangeText
 * can receive brackets, blanks and dashes as well as digits.
 */
const shownValue = (name: string | undefined, value: string) =>
  name === 'telnum' || name === 'phone' ? readablePhone(value) : value
