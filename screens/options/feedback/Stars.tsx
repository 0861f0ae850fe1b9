import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'

const RATINGS = [1, 2, 3, 4, 5]

interface StarsProps {
  rating: number
  onRate: (rating: number) => void
}

/** One to five stars. */
export function Stars({ rating, onRate }: StarsProps) {
  const texts = useTexts()
  const { RateStar: theme } = useTheme()
  const styles = useStyles(makeStyles)
  return (
    <>
      <View role="radiogroup" aria-label={texts.SETTINGS_RECOMMEND_RATE} style={styles.row}>
        {RATINGS.map(star => (
          <Pressable
            key={star}
            role="radio"
            aria-checked={star === rating}
            aria-label={String(star)}
            testID={`star_${star}`}
            onPressIn={() => onRate(star)}
            onPress={() => onRate(star)}
            style={styles.star}
          >
            <IconBLK
              name="star"
              size={theme.iconSize}
              color={star <= rating ? theme.iconColorActive : theme.iconColorInactive}
            />
          </Pressable>
        ))}
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>{texts.SETTINGS_RECOMMEND_RATE_LOW}</Text>
        <Text style={[styles.label, styles.right]}>{texts.SETTINGS_RECOMMEND_RATE_HIGH}</Text>
      </View>
    </>
  )
}

const makeStyles = ({ constants, RateStar: theme }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    star: { width: theme.width, alignItems: 'center' },
    label: {
      ...constants.fontNormal,
      maxWidth: '45%',
      minWidth: 72,
      color: theme.labelTextColor,
      fontSize: theme.labelTextSize,
    },
    right: { textAlign: 'right' },
  })
