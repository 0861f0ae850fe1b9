import { Pressable, StyleSheet, type PressableProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from './IconBLK'
import type { Icon } from './icons'

export interface TouchableIconProps extends Icon, Pick<PressableProps, 'testID'> {
  /** What a screen reader says: an icon has no words of its own. */
  accessibilityLabel: string
  onPress?: () => void
  top?: number
  disabled?: boolean
  /** For a button that stays on until it is pressed again. */
  isOn?: boolean
  /** For a button that opens and closes a part of the page. */
  isOpen?: boolean
}

/** An icon that reacts to a tap, in a round touch area. */
export function TouchableIcon({
  accessibilityLabel,
  onPress,
  top,
  disabled,
  isOn,
  isOpen,
  testID,
  ...icon
}: TouchableIconProps) {
  const styles = useStyles(makeStyles)
  return (
    <Pressable
      role={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      aria-expanded={isOpen}
      aria-label={accessibilityLabel}
      testID={testID}
      hitSlop={4} // a thumb wants more than the round
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.area, { top }, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <IconBLK {...icon} />
    </Pressable>
  )
}

const makeStyles = ({ TouchableIcon: theme }: Theme) =>
  StyleSheet.create({
    area: {
      width: theme.size,
      height: theme.size,
      borderRadius: theme.size / 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    pressed: { backgroundColor: theme.backgroundColorTouch },
    disabled: { opacity: 0.2 },
  })
