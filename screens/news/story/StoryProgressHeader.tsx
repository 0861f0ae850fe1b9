import { StyleSheet, Text, View, type Animated } from 'react-native'
import { isIos } from '@/platform/look'
import { MovingView } from '@/platform/motion'
import { adjust } from '@/platform/press'
import { limitText } from '@/platform/styles'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { TouchableIcon } from '@/ui/icons/TouchableIcon'
import { useScreenSize } from '@/ui/useScreenSize'

const GAP = 10

interface StoryProgressHeaderProps {
  counts: number
  currentCard: number
  /** How much of the current slide's time is over, 0 to 1. */
  passed: Animated.Value
  title: string
  /** What a screen reader calls the slides. */
  name: string
  black?: boolean
  onTurn: (step: 1 | -1) => void
  onClose: () => void
}

/** A bar for each slide, the title of the story, and the way out. */
export function StoryProgressHeader(header: StoryProgressHeaderProps) {
  const { counts, currentCard, passed, title, name, black, onTurn, onClose } = header
  const texts = useTexts()
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  const { width, isSmallScreen, bottomInset, headerPadding } = useScreenSize()
  const hasNotch = isIos && bottomInset > 0
  const bar = (width - (isSmallScreen ? 24 : 54)) / counts - GAP
  const growth = passed.interpolate({ inputRange: [0, 1], outputRange: [-bar, 0] })

  return (
    <View
      style={[
        styles.header,
        { top: hasNotch ? 44 : Math.max(22, headerPadding), width: width - (isSmallScreen ? 32 : 64) },
      ]}
    >
      <View
        {...adjust(onTurn)}
        accessible={counts > 1}
        tabIndex={counts > 1 ? 0 : -1}
        role="slider"
        aria-label={name}
        aria-valuemin={1}
        aria-valuemax={counts}
        aria-valuenow={currentCard}
        aria-valuetext={`${currentCard} ${texts.OF} ${counts}`}
        testID="story_slides"
        style={styles.bars}
      >
        {Array.from({ length: counts }, (_, index) => (
          <View key={index} style={[styles.track, { width: bar }]}>
            {index < currentCard - 1 && <View style={styles.fill} />}
            {index === currentCard - 1 && <MovingView x={growth} style={styles.fill} />}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <Text
          role={title ? 'heading' : undefined}
          {...limitText(1.4)}
          style={[styles.title, isSmallScreen && styles.smallTitle, black && styles.onBlack]}
        >
          {title}
        </Text>
        <TouchableIcon
          name="cross_small"
          size={theme.ProgressBarStory.rightButtonSize}
          color={black ? theme.ProgressBarStory.rightButtonColorWhite : undefined}
          accessibilityLabel={texts.CLOSE}
          testID="story_close"
          onPress={onClose}
        />
      </View>
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    header: { position: 'absolute', alignSelf: 'center', minHeight: 60 },
    bars: { height: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: GAP },
    track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.MIST5 },
    fill: { height: 4, borderRadius: 2, backgroundColor: colors.MAIN },
    row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { ...constants.fontBold, flexShrink: 1, color: colors.TEXT, fontSize: constants.fonSize16, lineHeight: 22 },
    smallTitle: { fontSize: constants.fonSize14 },
    onBlack: { color: colors.WHITE },
  })
