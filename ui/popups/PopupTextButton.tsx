import { Pressable, StyleSheet, Text, View, type ColorValue, type ViewProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useButtonPress } from '../buttons/useButtonPress'

/** The buttons at the foot of a popup in the Android look. */
export function PopupTextButtons(props: ViewProps) {
  const styles = useStyles(makeStyles)
  return <View {...props} style={styles.buttons} />
}

interface PopupTextButtonProps {
  title: string
  onPress: () => void
  color?: ColorValue
  testID?: string
}

export function PopupTextButton({ title, onPress, color, testID }: PopupTextButtonProps) {
  const styles = useStyles(makeStyles)
  const press = useButtonPress(onPress, 'PopupTextButton', false)
  return (
    <Pressable
      role="button"
      aria-label={title}
      testID={testID}
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={[styles.title, { color: color ?? styles.title.color }]}>{title}</Text>
    </Pressable>
  )
}

const makeStyles = ({ AndroidPopup: theme }: Theme) =>
  StyleSheet.create({
    buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'flex-end', padding: 8, gap: 8 },
    button: {
      minHeight: 48,
      maxWidth: '100%',
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderRadius: theme.borderRadiusText,
    },
    pressed: { backgroundColor: theme.underlayColorText },
    title: {
      ...theme.buttonTextFontWeight,
      color: theme.buttonColor,
      fontSize: theme.buttonFontSize,
      letterSpacing: 1,
      textTransform: 'uppercase',
      textAlign: 'right',
    },
  })
