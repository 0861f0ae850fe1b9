import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { Spinner } from '../icons/Spinner'
import { useScreenSize } from '../useScreenSize'
import { useButtonPress } from './useButtonPress'

export interface ButtonBLKProps extends ButtonPlace {
  title: string
  onPress: () => void
  disabled?: boolean
  /** A spinner in place of the title; taps are ignored. */
  loading?: boolean
  width?: number
  height?: number
  marginTop?: number
  marginBottom?: number
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
}

interface ButtonPlace {
  /** Pinned near the bottom of its parent instead of in the flow. */
  absolute?: boolean
  /** The standard width, with a margin below. */
  isDefault?: boolean
  /** The screen shows no tab bar: a pinned button keeps clear of the system's gesture strip. */
  isHideTabBar?: boolean
}

/** The primary button of forms and filters. */
export function ButtonBLK({
  title,
  onPress,
  disabled = false,
  loading = false,
  absolute,
  isDefault,
  isHideTabBar,
  width,
  height,
  marginTop,
  marginBottom,
  style,
  testID,
  accessibilityLabel = title,
}: ButtonBLKProps) {
  const styles = useStyles(makeStyles)
  const screen = useScreenSize()
  const isOff = disabled || loading
  const press = useButtonPress(onPress, 'ButtonBLK', isOff)

  const place = findPlace({ absolute, isDefault, isHideTabBar }, screen.bottomInset)
  const size = {
    ...(width && { width }),
    ...(height && { minHeight: height }),
    ...(marginTop && { marginTop }),
    ...(marginBottom && { marginBottom }),
  }
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-busy={loading}
      testID={testID}
      disabled={isOff}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        isDefault && [styles.standard, { maxWidth: screen.width }],
        place,
        size,
        style,
        isOff ? styles.off : pressed ? styles.pressed : styles.raised,
      ]}
    >
      {loading ? (
        <Spinner isSilent size="large" color={styles.spinner.color} style={styles.spinner} />
      ) : (
        <Text {...limitText(1.5)} style={[styles.title, disabled && styles.titleOff]}>
          {title}
        </Text>
      )}
    </Pressable>
  )
}

function findPlace({ absolute, isDefault, isHideTabBar }: ButtonPlace, bottomInset: number): ViewStyle {
  const aboveInset = bottomInset ? 14 : 0
  if (absolute) {
    return { position: 'absolute', bottom: (isHideTabBar && bottomInset) || 20, marginBottom: aboveInset }
  }
  return { marginBottom: isDefault ? bottomInset || 20 : aboveInset }
}

const makeStyles = ({ Button: theme }: Theme) =>
  StyleSheet.create({
    button: {
      minHeight: 60,
      paddingVertical: 8,
      paddingHorizontal: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme.borderRadius,
      borderColor: theme.borderColor,
      backgroundColor: theme.backgroundColor,
    },
    standard: { width: theme.buttonWidth },
    raised: theme.shadow,
    pressed: { backgroundColor: theme.underlayColor },
    off: {
      backgroundColor: theme.backgroundColorDisable,
      borderColor: theme.borderColorDisable,
      borderWidth: theme.borderWidthDisable,
    },
    title: {
      ...theme.fontStyles,
      maxWidth: '100%', // a long word breaks at the button's edge
      color: theme.textColor,
      fontSize: theme.fontSize,
      letterSpacing: theme.letterSpacing,
      textAlign: 'center',
      textTransform: theme.textTransform,
    },
    titleOff: { color: theme.textColorDisable },
    spinner: { height: 24, color: theme.loadingIndicatorColor },
  })
