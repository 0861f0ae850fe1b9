/*
 * Gives the player's buttons one look and touch area: an icon, with its name for screen readers.
 */
import { Pressable, StyleSheet } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { useTheme } from '@/theme/useTheme'
import { IconBLK, type IconBLKProps } from '../icons/IconBLK'

interface PlayerButtonProps {
  icon: IconName
  size?: IconBLKProps['size']
  name: string
  disabled: boolean
  testID: string
  onPress: () => void
}

/**
 * The remaining props, `disabled`, `testID` and `onPress`, go to the Pressable as they are;
 * `disabled` also dims the icon, and its style comes last so that it wins over the pressed one.
 */
export function PlayerButton({ icon, size, name, ...button }: PlayerButtonProps) {
  const { iconColor } = useTheme().Player
  return (
    <Pressable
      {...button}
      role="button"
      aria-label={name}
      hitSlop={8}
      style={({ pressed }) => [pressed && styles.pressed, button.disabled && styles.disabled]}
    >
      <IconBLK name={icon} size={size} color={iconColor} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 }, disabled: { opacity: 0.2 } })
