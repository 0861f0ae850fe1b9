import { useContext } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { capitaliseFirstLetter, type DateValue } from '@/core/utils/dates'
import { isIos } from '@/platform/look'
import { limitText } from '@/platform/styles'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { BlurredBackground } from '../surfaces/BlurredBackground'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { aboveShadow } from '../surfaces/shadowOrder'
import { WholeText } from '../texts/keepTogether'
import { getCalendarTime } from './dayTitles'
import { StuckContext } from './StuckTitle'

interface SectionHeaderProps {
  /** The day that the section is about. */
  sectionTitle?: DateValue
  /** The domain's offset from UTC, needed with a day. */
  tzo?: number
  /** A ready title in place of a day's. */
  onlyTitle?: string
  isRightPosition?: boolean
  disableBottomLine?: boolean
  onPress?: () => void
  testID?: string
}

/** The title of a group of rows, which stays in view while they scroll by. */
export function SectionHeader(props: SectionHeaderProps) {
  const { sectionTitle, tzo, onlyTitle, isRightPosition, disableBottomLine, onPress, testID } = props
  useTexts() // names of days follow the language
  const { SectionHeader: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const passed = useContext(StuckContext)
  const isSeeThrough = isIos && theme.enabledIosBlur

  const title = capitaliseFirstLetter(onlyTitle || getCalendarTime(sectionTitle, tzo))
  if (!title) return null

  const text = (
    <WholeText
      role="heading"
      aria-level={2}
      {...limitText(1.5)}
      style={[styles.title, isRightPosition && styles.right]}
    >
      {title}
    </WholeText>
  )
  return (
    <View>
      {isSeeThrough ? <BlurredBackground color={theme.backgroundColor} /> : <View style={styles.background} />}
      {passed && !isSeeThrough && <Animated.View style={[styles.shadow, { opacity: passed.interpolate(APPEARING) }]} />}
      <View style={styles.content}>
        {onPress ? (
          <Pressable
            role="button"
            aria-label={title}
            testID={testID}
            onPress={onPress}
            style={({ pressed }) => pressed && styles.pressed}
          >
            {text}
          </Pressable>
        ) : (
          text
        )}
      </View>
      {!disableBottomLine && <HorisontalLine />}
    </View>
  )
}

const APPEARING: Animated.InterpolationConfigType = { inputRange: [0, 10], outputRange: [0, 1], extrapolate: 'clamp' }

const makeStyles = ({ colors, constants, SectionHeader: theme }: Theme) =>
  StyleSheet.create({
    background: { ...StyleSheet.absoluteFill, backgroundColor: theme.backgroundColor },
    shadow: {
      ...StyleSheet.absoluteFill,
      ...theme.androidShadow,
      backgroundColor: theme.backgroundColor,
      // Lists in a browser cut off what lies outside of a row, so there the shadow is no more than this line.
      borderBottomWidth: 1,
      borderBottomColor: colors.MIST10,
    },
    content: {
      ...aboveShadow(constants),
      paddingVertical: constants.contentPadding,
      paddingLeft: constants.containerPadding,
      paddingRight: 56,
    },
    title: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize, lineHeight: 28 },
    right: { textAlign: 'right' },
    pressed: { opacity: 0.2 },
  })
