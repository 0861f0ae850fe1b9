import { Pressable, StyleSheet, Text, View } from 'react-native'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { createSingleClick } from '../buttons/useSingleClick'
import { useWaiting } from '../buttons/useWaiting'
import { thumbSlop } from '../fields/InputIcon'
import type { Icon } from '../icons/icons'
import { TouchableIcon } from '../icons/TouchableIcon'

const GUARD_MS = 1_000

/** All header buttons share it: after one has acted, the others wait too. */
const { singleClick } = createSingleClick()

interface CommonProps {
  /** A word stays faint while the promise that it returns is open. */
  onPress?: () => void
  disabled?: boolean
  /** Leave a margin on that side. */
  left?: boolean
  right?: boolean
  testID?: string
}

interface TextButtonProps extends CommonProps {
  title: string
  textColor?: string
  /** Drawn at half strength. */
  isOpacity?: boolean
  accessibilityLabel?: string
}

interface IconButtonProps extends CommonProps {
  icon: Icon
  accessibilityLabel: string
}

export type NavButtonProps = TextButtonProps | IconButtonProps

/** A button of the screen header: a word or an icon. */
export function NavButton(props: NavButtonProps) {
  const styles = useStyles(makeStyles)
  const { onPress, disabled, left, right, testID, accessibilityLabel } = props
  const { isWaiting, waitFor } = useWaiting()
  const press = () => singleClick(() => void waitFor(onPress?.()), GUARD_MS)
  const place = [styles.button, left && styles.left, right && styles.right]

  if ('icon' in props) {
    return (
      <View style={place}>
        <TouchableIcon
          size={30}
          {...props.icon}
          accessibilityLabel={props.accessibilityLabel}
          testID={testID}
          disabled={disabled}
          onPress={press}
        />
      </View>
    )
  }

  const { title, textColor, isOpacity } = props
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel ?? title}
      testID={testID}
      hitSlop={thumbSlop} // a short word is narrow
      aria-busy={isWaiting || undefined}
      disabled={disabled}
      onPress={isWaiting ? undefined : press} // a disabled one would lose the focus
      style={({ pressed }) => [place, isOpacity && styles.faint, (pressed || isWaiting) && styles.pressed]}
    >
      <Text {...limitText(1.3)} style={[styles.title, textColor ? { color: textColor } : undefined]}>
        {title}
      </Text>
    </Pressable>
  )
}

const makeStyles = ({ NavButton: theme }: Theme) =>
  StyleSheet.create({
    button: { minHeight: theme.height, justifyContent: 'center' },
    // A thumb may come down at the screen's edge, too.
    left: { paddingLeft: theme.leftRightPadding },
    right: { paddingRight: theme.leftRightPadding },
    title: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize },
    faint: { opacity: 0.5 },
    pressed: { opacity: 0.2 },
  })
