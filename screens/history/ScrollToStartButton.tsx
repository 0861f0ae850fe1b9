import { Pressable, StyleSheet } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'

/** Leads from deep in a list back to its top. */
export function ScrollToStartButton({ onPress }: { onPress: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <Pressable
      role="button"
      aria-label={texts.SPOKEN_TO_TOP}
      testID="scroll_to_start"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <IconBLK name="angle_up" size={30} />
    </Pressable>
  )
}

const makeStyles = ({ constants, shadows, ScrollToStartButton: { size, backgroundColor } }: Theme) =>
  StyleSheet.create({
    button: {
      ...shadows.slightlyElevatedContent,
      position: 'absolute',
      right: constants.containerPadding,
      bottom: constants.containerPadding,
      zIndex: 99_999,
      width: size,
      height: size,
      borderRadius: size / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor,
    },
    pressed: { opacity: 0.8 },
  })
