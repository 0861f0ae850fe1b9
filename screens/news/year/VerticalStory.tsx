import { useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { MovingView, nativeDriver } from '@/platform/motion'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { TouchableIcon } from '@/ui/icons/TouchableIcon'
import { Picture } from '@/ui/pictures/Picture'
import { useLightBox } from '@/ui/popups/useLightBox'
import { useScreenSize } from '@/ui/useScreenSize'
import { AVATAR_BOX, awake, asleep, PATH_BOX, pathOfYear } from '../pictures/year'
import { StoryCardView } from './StoryCardView'
import type { StoryCard } from './types'

const BLINK_MS = 500
const LEAVING_MS = 500
/** The path behind the cards is so many screens high. */
const SCREENS = 7

interface VerticalStoryProps {
  cards: readonly StoryCard[]
  /** How far the user has climbed, in points. */
  position: Animated.Value
  /** The cards are dark. */
  black: boolean
}

/** The cards of the year stand one upon the other: the story begins at the foot, and the user climbs up. */
export function VerticalStory({ cards, position, black }: VerticalStoryProps) {
  const texts = useTexts()
  const theme = useTheme()
  const { width, height, headerPadding } = useScreenSize()
  const list = useRef<ScrollView>(null)
  const blink = useBlink()
  const box = useLightBox({ name: texts.STATISTICS, speed: LEAVING_MS, leavesSlowly: true })

  const pathWidth = (SCREENS * height * PATH_BOX.width) / PATH_BOX.height
  const path = { width: pathWidth, height: SCREENS * height, left: (width - pathWidth) / 2 }
  return (
    <View {...box.screen} style={[box.screen.style, StyleSheet.absoluteFill]}>
      <MovingView
        opacity={box.opacity}
        testID="story"
        style={[styles.story, { backgroundColor: theme.StatisticSwiper.background }]}
      >
        <MovingView y={position} style={[styles.path, path]}>
          <Picture parts={pathOfYear} box={PATH_BOX} />
        </MovingView>
        <ScrollView
          ref={list}
          tabIndex={0}
          pagingEnabled
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => position.setValue((cards.length - 1) * height - nativeEvent.contentOffset.y)}
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
        >
          {cards
            .map((items, number) => (
              <View key={number} style={{ height }}>
                <StoryCardView items={items} number={number} />
              </View>
            ))
            .reverse()}
        </ScrollView>
        <View style={styles.avatar}>
          <Picture parts={asleep} box={AVATAR_BOX} />
        </View>
        <MovingView opacity={blink} style={styles.avatar}>
          <Picture parts={awake} box={AVATAR_BOX} />
        </MovingView>
        <View style={[styles.cross, { top: Math.max(22, headerPadding) }]}>
          <TouchableIcon
            name="cross_small"
            color={black ? theme.ProgressBarStory.rightButtonColorWhite : undefined}
            accessibilityLabel={texts.CLOSE}
            testID="story_close"
            onPress={() => box.closeModal()}
          />
        </View>
      </MovingView>
    </View>
  )
}

/** Runs to 1 and back to 0, for as long as the story is there. */
function useBlink() {
  const [blink] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(blink, { toValue, duration: BLINK_MS, useNativeDriver: nativeDriver })
    const loop = Animated.loop(Animated.sequence([move(1), move(0)]))
    loop.start()
    return () => loop.stop()
  }, [blink])
  return blink
}

const styles = StyleSheet.create({
  story: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  path: { position: 'absolute', bottom: 0 },
  avatar: { position: 'absolute', right: 20, bottom: 100, width: 100, height: 100, pointerEvents: 'none' },
  cross: { position: 'absolute', right: 32 },
})
