import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'
import { ONBOARDING_BOX } from '../pictures/onboarding'
import { Picture } from '@/ui/pictures/Picture'
import type { Part } from '@/ui/pictures/shapes'

export interface OnboardingCardProps {
  picture: readonly Part[]
  title: string
  text: string
}

/** A picture, what it is about, and a few words on it. */
export const OnboardingCard = memo(function OnboardingCard({ picture, title, text }: OnboardingCardProps) {
  const styles = useStyles(makeStyles)
  const { isSmallScreen, headerPadding } = useScreenSize()

  return (
    <View style={[styles.card, { paddingTop: headerPadding }]}>
      <View style={[styles.picture, isSmallScreen && styles.smallPicture]}>
        <Picture parts={picture} box={ONBOARDING_BOX} />
      </View>
      <View style={[styles.words, isSmallScreen && styles.smallWords]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  )
})

const makeStyles = ({ constants, OnboardingCard: theme }: Theme) =>
  StyleSheet.create({
    card: { flex: 1 },
    picture: { flex: 1, marginVertical: constants.contentPadding },
    smallPicture: { marginVertical: 0, marginHorizontal: 34 },
    words: { minHeight: 170, paddingTop: 10, paddingHorizontal: 2 * constants.containerPadding },
    smallWords: { paddingHorizontal: constants.containerPadding },
    title: {
      ...theme.titleFont,
      marginBottom: constants.contentPaddingSmall,
      color: theme.textColor,
      fontSize: theme.titleSize,
      lineHeight: 28,
    },
    text: { ...constants.fontNormal, color: theme.textColor, fontSize: constants.fonSize16, lineHeight: 22 },
  })
