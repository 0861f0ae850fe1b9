import { StyleSheet, Text, View } from 'react-native'
import { limitText } from '@/platform/styles'
import { PARTNER } from '@/core/config/constants'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

/** How wide a letter is, measured by its height. */
const LETTER_WIDTH = 0.58

/** The partner's name, as big as the place for its logo allows. */
export function Logo() {
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.box}>
      <Text role="img" aria-label={PARTNER} {...limitText(1)} numberOfLines={1} style={styles.name}>
        {PARTNER}
      </Text>
    </View>
  )
}

const makeStyles = ({ colors, constants, LoginIcon: { width, height, paddingTop, paddingBottom } }: Theme) =>
  StyleSheet.create({
    box: { paddingTop, paddingBottom, height: height + paddingTop + paddingBottom, justifyContent: 'center' },
    name: {
      ...constants.fontBlack,
      color: colors.MAIN,
      fontSize: Math.min(height * 0.8, width / (PARTNER.length * LETTER_WIDTH)),
      letterSpacing: -0.5,
    },
  })
