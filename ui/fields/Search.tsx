/*
 * Keeps the text of a search bar and tells the screen about changes, clearing and searches. Focus
 * drives the motion: it sends one animated value to 1 or back to 0, and that value both narrows
 * the bar and brings the button into view. The button reports its width back, so the bar makes
 * just enough room. A search from the keyboard or the button ends by dismissing the keyboard,
 * which takes the focus away and closes the room again.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react'
import {
  Animated,
  Keyboard,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
  type KeyboardTypeOptions,
} from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { keepFocus } from '@/platform/press'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import { Spinner } from '../icons/Spinner'
import { thumbSlop } from './InputIcon'

/**
 * Space between the bar and the button once the bar has given way.
 */
const BUTTON_GAP = 10
const ANIMATION_MS = 200

/**
 * For a parent that resets the bar itself: neither cleanSearch nor handleSearchChange is called,
 * so the parent has to reset its own results.
 */
export interface SearchHandle {
  /** Empties the text without telling the screen. */
  clearSearchInput: () => void
}

export interface SearchProps {
  ref?: Ref<SearchHandle>
  /**
   * Hidden while the bar has focus, yet still its accessibility label; an empty one gives way to
   * texts.SEARCH.
   */
  placeholder?: string
  /** The text the bar starts with. */
  value?: string
  editable?: boolean
  /**
   * The spinner replaces the magnifier only while there is text.
   */
  isLoading?: boolean
  /**
   * A negative number counts as 20; 0 is kept.
   */
  marginBottom?: number
  keyboardType?: KeyboardTypeOptions
  /** Gets the text without blanks around it. */
  onSearch?: (text: string) => void
  /** The text has become empty. */
  cleanSearch?: () => void
  /**
   * Gets each edit as typed, blanks included, and also the empty text. The clear icon doesn't call
   * it, only cleanSearch.
   */
  handleSearchChange?: (text: string) => void
  testID?: string
}

/** The search bar over a list. While it is in use a search button stands beside it. */
export function Search({
  ref,
  placeholder,
  value = '',
  editable = true,
  isLoading = false,
  marginBottom = 20,
  keyboardType,
  onSearch,
  cleanSearch,
  handleSearchChange,
  testID = 'search',
}: SearchProps) {
  const texts = useTexts()
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  // value is read once, at mounting. A later change of that prop doesn't reach the bar.
  const [text, setText] = useState(value)
  const [focused, setFocused] = useState(false)
  // True only while a finger is on the field, and only if it is editable; it changes the
  // background, whereas focused moves the button.
  const [touched, setTouched] = useState(false)
  // The theme's width serves until the button has been laid out and reports its real one, which
  // depends on the length of its text.
  const [buttonWidth, setButtonWidth] = useState(theme.Search.buttonWidth)
  const progress = useProgress(focused)

  useImperativeHandle(ref, () => ({ clearSearchInput: () => setText('') }), [])

  // Deleting the last character calls cleanSearch first and then handleSearchChange with "", so a
  // screen that gives both must cope with two calls.
  const change = (next: string) => {
    if (!next) cleanSearch?.()
    handleSearchChange?.(next)
    setText(next)
  }

  // Dismissing the keyboard also ends the focus, so the button goes away along with the text.
  const clear = () => {
    setText('')
    Keyboard.dismiss()
    cleanSearch?.()
  }

  // The event is sent before the check for empty text, so an empty submit from the keyboard is
  // counted too, though it searches nothing.
  const search = (button: 'keyboard' | 'search_but') => {
    analyticsEvent('search_all', { screen: SceneRouter.currentScene, button })
    // The button does search with empty text, giving onSearch "". Text of blanks alone passes this
    // check from the keyboard as well, and is trimmed to "".
    if (button === 'keyboard' && !text) return
    onSearch?.(text.trim())
    Keyboard.dismiss()
  }

  // With a button 90 wide the right margin runs from 0 to 100, and is 50 halfway.
  const roomForButton = progress.interpolate({ inputRange: [0, 1], outputRange: [0, buttonWidth + BUTTON_GAP] })

  return (
    <View style={{ marginBottom: marginBottom < 0 ? 20 : marginBottom }}>
      <SearchButton
        progress={progress}
        inUse={focused}
        testID={`${testID}-button`}
        onPress={() => search('search_but')}
        onWidth={setButtonWidth}
      />
      <Animated.View style={[styles.bar, touched && styles.barTouched, { marginRight: roomForButton }]}>
        <View style={styles.icon}>
          {isLoading && text ? (
            <Spinner color={theme.colors.MAIN} />
          ) : (
            <IconBLK name="magnifier" size={30} color={editable ? undefined : theme.Search.iconDisabledColor} />
          )}
        </View>
        <TextInput
          testID={testID}
          accessibilityLabel={placeholder || texts.SEARCH}
          value={text}
          placeholder={focused ? undefined : placeholder}
          placeholderTextColor={editable ? theme.Search.placeholderColor : theme.Search.placeholderDisabledColor}
          editable={editable}
          keyboardType={keyboardType}
          keyboardAppearance={theme.colorScheme}
          returnKeyType="search"
          onChangeText={change}
          onSubmitEditing={() => search('keyboard')}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          onPressIn={() => setTouched(editable)}
          onPressOut={() => setTouched(false)}
          style={styles.field}
        />
        {text !== '' && (
          <Pressable
            role="button"
            accessibilityLabel={texts.DROP}
            testID={`${testID}-clear`}
            hitSlop={thumbSlop}
            {...keepFocus} // or the bar grows and takes the icon away from under the mouse
            onPress={clear}
            style={styles.icon}
          >
            <IconBLK name="clear_big" size={18} />
          </Pressable>
        )}
      </Animated.View>
    </View>
  )
}

interface SearchButtonProps {
  /**
   * The same value that sets the bar's margin, so button and bar can't get out of step.
   */
  progress: Animated.Value
  /**
   * When false the button is disabled and hidden from screen readers. It follows the field's
   * focus, so a press that took the focus away would switch the button off before onPress.
   */
  inUse: boolean
  testID: string
  onPress: () => void
  /**
   * Called at each layout of the button, also while it is invisible, so the width is known before
   * the bar first makes room.
   */
  onWidth: (width: number) => void
}

/** Lies under the right end of the bar and grows into view when the bar makes room. */
function SearchButton({ progress, inUse, testID, onPress, onWidth }: SearchButtonProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  // A transform doesn't alter the layout, so the width reported is the full one even at 0.8.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })

  return (
    <Animated.View aria-hidden={!inUse} style={[styles.button, { opacity: progress, transform: [{ scale }] }]}>
      <Pressable
        role="button"
        disabled={!inUse}
        testID={testID}
        {...keepFocus}
        onPress={onPress}
        onLayout={event => onWidth(event.nativeEvent.layout.width)}
        style={({ pressed }) => [styles.buttonFace, pressed && styles.buttonPressed]}
      >
        <Text style={styles.buttonText}>{texts.SEARCH}</Text>
      </Pressable>
    </Animated.View>
  )
}

/** Goes to 1 while the bar is in use. */
function useProgress(inUse: boolean) {
  // The initializer runs once, so one value lasts as long as the bar and its position survives
  // each redraw.
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // The native driver can't animate a margin, and this value drives marginRight, so it has to
    // run in JavaScript. If focus changes midway, the new run starts from where the value is,
    // without a jump.
    Animated.timing(progress, { toValue: inUse ? 1 : 0, duration: ANIMATION_MS, useNativeDriver: false }).start()
  }, [inUse, progress])
  return progress
}

/**
 * Bar, icons and field share Search.height as a minimum, which keeps them level. The button is
 * positioned absolutely from top to bottom, so it takes its height from the bar and adds none.
 */
const makeStyles = ({ Search, Button, constants }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: Search.height,
      paddingLeft: 1,
      paddingRight: 4,
      borderRadius: Search.borderInputRadius,
      backgroundColor: Search.backgroundColor,
    },
    barTouched: { backgroundColor: Search.backgroundColorTouched },
    icon: { width: 30, minHeight: Search.height, alignItems: 'center', justifyContent: 'center' },
    field: {
      ...constants.fontNormal,
      flex: 1,
      minWidth: 0, // a browser's field wouldn't get narrower than it likes to be
      minHeight: Search.height,
      paddingVertical: Search.inputPaddingTopBottom,
      paddingHorizontal: 0,
      color: Search.textColor,
      fontSize: Search.fontSize,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    button: { position: 'absolute', right: 0, top: 0, bottom: 0 },
    buttonFace: {
      flex: 1,
      minWidth: Search.buttonWidth,
      paddingHorizontal: 12,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: Search.borderRadius,
      backgroundColor: Search.buttonBackgroundColor,
    },
    buttonPressed: { backgroundColor: Search.buttonBackgroundSelectColor },
    buttonText: {
      ...Button.fontStyles,
      color: Search.buttonTextColor,
      fontSize: Button.fontSize,
      textTransform: Search.textTransform,
    },
  })
