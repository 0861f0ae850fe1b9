import { useContext } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { canShareSlides, shareSlide, type SlideInfo } from '@/core/sharing/shareSlide'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'
import { StoryContext } from '../story/StoryContext'

/** Shares a card as a picture; the story waits meanwhile. */
export function SharingBar({ info }: { info: SlideInfo }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { bottomInset } = useScreenSize()
  const { stopAnimation, playAnimation } = useContext(StoryContext)
  if (!canShareSlides) return null

  return (
    <Pressable
      role="button"
      testID="share_slide"
      onPress={() => void shareSlide(info, { pause: stopAnimation, resume: playAnimation })}
      style={[styles.bar, isIos && bottomInset > 0 && styles.overNotch]}
    >
      <Text style={styles.text}>{texts.HISTORY_CALL_SHARE}</Text>
    </Pressable>
  )
}

const makeStyles = ({ constants, StatisticSwiper: theme }: Theme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      minHeight: 60,
      paddingVertical: 19,
      alignItems: 'center',
      backgroundColor: theme.backgroundColorButton,
    },
    overNotch: { minHeight: 94 },
    text: { ...constants.fontNormal, color: theme.colorText, fontSize: constants.fonSize16, lineHeight: 22 },
  })
