import { Pressable } from 'react-native'
import { keepFocus } from '@/platform/press'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { makeInputStyles } from './inputLook'

interface InputIconProps {
  icon: Icon
  accessibilityLabel: string
  testID?: string
  /** For an icon that stays pressed. */
  pressed?: boolean
  disabled?: boolean
  onPress: () => void
}

/** The icon's own width is too little for a thumb. */
export const thumbSlop = { left: 8, right: 8 }

/** A button at the right end of a text field. */
export function InputIcon({ icon, pressed, ...button }: InputIconProps) {
  const styles = useStyles(makeInputStyles)
  return (
    <Pressable
      role="button"
      aria-pressed={pressed}
      hitSlop={thumbSlop}
      {...keepFocus}
      {...button}
      style={touch => [styles.icon, touch.pressed && styles.iconPressed]}
    >
      <IconBLK {...icon} />
    </Pressable>
  )
}
