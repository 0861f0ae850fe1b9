import { Pressable, StyleSheet } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { useTheme } from '@/theme/useTheme'
import { IconBLK, type IconBLKProps } from '../IconBLK'

interface PlayerButtonProps {
  icon: IconName
  size?: IconBLKProps['size']
  name: string
  /** For a button that stays on until it is pressed again. */
  isOn?: boolean
  disabled: boolean
  testID: string
  onPress: () => void
}

export function PlayerButton({ icon, size, name, isOn, ...button }: PlayerButtonProps) {
  const { iconColor } = useTheme().Player
  return (
    <Pressable
      {...button}
      role={isOn === undefined ? 'button' : 'switch'}
      aria-label={name}
      aria-checked={isOn}
      hitSlop={8}
      style={({ pressed }) => [pressed && styles.pressed, button.disabled && styles.disabled]}
    >
      <IconBLK name={icon} size={size} color={iconColor} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 }, disabled: { opacity: 0.2 } })
