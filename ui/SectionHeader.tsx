import { createContext, useContext } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { capitaliseFirstLetter, type DateValue } from '@/core/utils/dates'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { BlurredBackground } from './BlurredBackground'
import { getCalendarTime } from './dayTitles'
import { HorisontalLine } from './HorisontalLine'

/** Whether a list holds this title at its top while the rows move below: it casts a shadow then. */
export const StuckContext = createContext(false)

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
  const isStuck = useContext(StuckContext)

  const title = capitaliseFirstLetter(onlyTitle || getCalendarTime(sectionTitle, tzo))
  if (!title) return null

  const text = (
    <Text role="heading" style={[styles.title, isRightPosition && styles.right]}>
      {title}
    </Text>
  )
  return (
    <View style={[styles.header, isStuck && theme.androidShadow]}>
      {isIos && theme.enabledIosBlur && <BlurredBackground color={theme.backgroundColor} />}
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
      {!disableBottomLine && (
        <View style={styles.line}>
          <HorisontalLine />
        </View>
      )}
    </View>
  )
}

const makeStyles = ({ constants, SectionHeader: theme }: Theme) =>
  StyleSheet.create({
    header: {
      paddingVertical: constants.contentPadding,
      paddingLeft: constants.containerPadding,
      paddingRight: 56,
      backgroundColor: isIos && theme.enabledIosBlur ? undefined : theme.backgroundColor,
    },
    title: { ...theme.fontStyles, color: theme.textColor, fontSize: theme.fontSize, lineHeight: 28 },
    right: { textAlign: 'right' },
    pressed: { opacity: 0.2 },
    line: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  })
