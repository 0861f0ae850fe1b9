import { Pressable, StyleSheet, Text, View, type DimensionValue } from 'react-native'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { Spinner } from '../icons/Spinner'
import { useButtonPress } from './useButtonPress'
import { useWaiting } from './useWaiting'

export interface WhiteButtonProps {
  text: string
  /** The button counts as `loading` while the promise that it returns is open. */
  onPress?: () => void
  disabled?: boolean
  /** A spinner in place of the text; taps are ignored. */
  loading?: boolean
  /** Looks pressed, for instance while its confirmation is open. */
  selected?: boolean
  /** Of a way that the button leads along: the first tap at each step counts, however soon it comes. */
  step?: number
  width?: DimensionValue
  marginTop?: number
  marginBottom?: number
  paddingLeftRight?: number
  testID?: string
  accessibilityLabel?: string
}

/** The secondary button of cards and empty states. */
export function WhiteButton({
  text,
  onPress = () => {},
  disabled = false,
  loading = false,
  selected = false,
  step,
  width = '100%',
  marginTop,
  marginBottom,
  paddingLeftRight,
  testID,
  accessibilityLabel = text,
}: WhiteButtonProps) {
  const styles = useStyles(makeStyles)
  const { isWaiting, waitFor } = useWaiting()
  const isBusy = loading || isWaiting
  const isOff = disabled || isBusy
  const press = useButtonPress(() => void waitFor(onPress()), 'WhiteButton', isOff, step)

  return (
    <View style={{ width, marginTop, marginBottom, paddingHorizontal: paddingLeftRight }}>
      <Pressable
        role="button"
        aria-label={accessibilityLabel}
        aria-busy={isBusy}
        aria-expanded={selected || undefined}
        testID={testID}
        disabled={disabled || loading} // one that only waits keeps the focus
        onPress={isWaiting ? undefined : press}
        style={({ pressed }) => [
          styles.button,
          !pressed && styles.raised,
          (selected || pressed) && styles.selected,
          isOff && styles.off,
        ]}
      >
        {({ pressed }) =>
          isBusy ? (
            <Spinner isSilent size="large" color={styles.spinner.color} style={styles.spinner} />
          ) : (
            <Text
              {...limitText(1.5)}
              style={[styles.text, (selected || pressed) && styles.textSelected, disabled && styles.textOff]}
            >
              {text}
            </Text>
          )
        }
      </Pressable>
    </View>
  )
}

const makeStyles = ({ WhiteButton: theme }: Theme) =>
  StyleSheet.create({
    button: {
      minHeight: theme.height,
      paddingVertical: 4,
      paddingHorizontal: 12,
      justifyContent: 'center',
      borderWidth: theme.borderWidth,
      borderRadius: theme.borderRadius,
      borderColor: theme.borderColor,
      backgroundColor: theme.backgroundColor,
    },
    raised: theme.shadow,
    selected: {
      backgroundColor: theme.underlayColor,
      borderColor: theme.disableBorderOnTouch ? (theme.SelectedBorderColor ?? theme.underlayColor) : theme.borderColor,
    },
    off: { backgroundColor: theme.backgroundColorDisable, borderColor: theme.borderColorDisable },
    text: {
      ...theme.fontStyles,
      color: theme.textColor,
      fontSize: theme.fontSize,
      letterSpacing: theme.letterSpacing,
      textAlign: 'center',
      textTransform: theme.textTransform,
    },
    textSelected: { color: theme.SelectedTextColor },
    textOff: { color: theme.textColorDisable },
    spinner: { height: 24, color: theme.indicatorColor },
  })
