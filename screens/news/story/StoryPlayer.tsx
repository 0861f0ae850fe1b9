import { useEffect, useImperativeHandle, useState, useSyncExternalStore, type ReactElement, type Ref } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { appState } from '@/platform/appState'
import { MovingView, nativeDriver } from '@/platform/motion'
import type { Moving } from '@/platform/motion/types'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useLightBox } from '@/ui/popups/useLightBox'
import { useScreenSize } from '@/ui/useScreenSize'
import { StoryContext, type StoryControls } from './StoryContext'
import { StoryPicture, type StoryImage } from './StoryPicture'
import { StoryProgressHeader } from './StoryProgressHeader'
import { useSlideTime } from './useSlideTime'
import { useStoryTouch } from './useStoryTouch'

const RISING_MS = 500
const TURNING_MS = 800
/** The rest below belongs to the slides: their buttons stand there. */
const TOUCHED_SHARE = 0.87

interface StoryHandle extends StoryControls {
  getSlideNum: () => number
}

export interface StoryPlayerProps {
  ref?: Ref<StoryHandle>
  /** The slides, taken as they are when the story opens. */
  content: readonly ReactElement[]
  title?: string
  /** What a screen reader calls the story, when it has no title. */
  name?: string
  /** Names of the reports of its opening, of its cross, and of the end of its last slide. */
  openEventText?: string
  closeTabEventText?: string
  closeAutoEventText?: string
  /** How far the slides have moved to the left, for what moves along with them. */
  animatedSwiper?: Animated.Value
  /** Told the number of each slide that the user comes to, from 1 on. */
  onSlideOpen?: (slide: number) => void
  /** Called once, whatever has closed the story. */
  onSlideClose?: () => void
  background?: string
  /** The slides are dark. */
  black?: boolean
  /** Height of the part that turns and holds the slides. */
  newHeight?: number
  /** Pictures behind the slides, and how far each of them is moved to the right. */
  backgroundImages?: readonly (StoryImage & { id: string })[]
  paralax?: (id: string) => Moving
}

/** Slides that go on by themselves. A touch at the sides turns them, a longer one holds them. */
export function StoryPlayer(story: StoryPlayerProps) {
  const { title = '', background, black } = story
  const name = title || story.name || ''
  const styles = useStyles(makeStyles)
  const { width, height } = useScreenSize()
  const [slides] = useState(story.content)
  const [slide, setSlide] = useState(1)
  const [isHeld, hold] = useState(false)
  const [isPaused, pause] = useState(false)
  const [controls] = useState({ stopAnimation: () => pause(true), playAnimation: () => pause(false) })
  useImperativeHandle(story.ref, () => ({ ...controls, getSlideNum: () => slide }), [controls, slide])

  const box = useLightBox({
    name,
    speed: RISING_MS,
    leavesSlowly: true,
    onOpen: () => analyticsEvent(story.openEventText),
    onClose: story.onSlideClose,
  })
  const position = useStripPosition(slide, width, story.animatedSwiper)
  const isWatched = useIsWatched()
  const passed = useSlideTime(slide, isWatched && !isHeld && !isPaused, () => {
    if (slide >= slides.length) analyticsEvent(story.closeAutoEventText)
    turn(1)
  })

  const { onSlideOpen } = story
  useEffect(() => {
    analyticsEvent('slide_num', 'slide_num', String(slide))
    onSlideOpen?.(slide)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- each slide is told of once
  }, [slide])

  function turn(step: 1 | -1) {
    if (step === 1 && slide >= slides.length) box.closeModal()
    else setSlide(Math.max(1, slide + step))
  }
  function closeByCross() {
    analyticsEvent(story.closeTabEventText)
    box.closeModal()
  }

  const touch = useStoryTouch({ width, onHold: hold, onTurn: turn })
  const rise = box.opacity.interpolate({ inputRange: [0, 1], outputRange: [height + 100, 0] })
  const shift = position.interpolate({ inputRange: [0, 1], outputRange: [0, -1] })
  return (
    <View {...box.screen} style={[box.screen.style, StyleSheet.absoluteFill]}>
      <MovingView y={rise} testID="story" style={[styles.player, background ? { backgroundColor: background } : null]}>
        <StoryContext value={controls}>
          <MovingView x={shift} style={StyleSheet.absoluteFill}>
            {story.backgroundImages?.map(image => (
              <StoryPicture key={image.id} {...image} x={story.paralax?.(image.id)} />
            ))}
            {slides.slice(0, slide + 1).map((content, index) => (
              <View
                key={index}
                {...(index === slide - 1 ? undefined : outOfReach)}
                style={[styles.slide, { left: index * width, width }]}
              >
                {content}
              </View>
            ))}
          </MovingView>
        </StoryContext>
        <View
          {...touch}
          testID="story_touch"
          style={[styles.touch, { height: story.newHeight ?? height * TOUCHED_SHARE }]}
        />
        <StoryProgressHeader
          counts={slides.length}
          currentCard={slide}
          passed={passed}
          title={title}
          name={name}
          black={black}
          onTurn={turn}
          onClose={closeByCross}
        />
      </MovingView>
    </View>
  )
}

/** Runs to the place of the current slide. */
function useStripPosition(slide: number, width: number, given?: Animated.Value) {
  const [own] = useState(() => new Animated.Value(0))
  const position = given ?? own

  useEffect(() => {
    const toValue = (slide - 1) * width
    const run = Animated.timing(position, {
      toValue,
      duration: TURNING_MS,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    })
    run.start()
    return () => run.stop()
  }, [position, slide, width])

  return position
}

/** False while the app is away, and while something lies over the story. */
function useIsWatched() {
  const { id } = useScene()
  useAppSelector(state => state.routes.scene) // tells when to look again
  const activity = useSyncExternalStore(appState.subscribe, () => appState.current)
  return activity === 'active' && (!id || SceneRouter.isOnTop(id))
}

/** A browser would take a long swipe for the way back. */
const touch: object = { position: 'absolute', top: 0, left: 0, right: 0, userSelect: 'none', touchAction: 'none' }

const outOfReach: object = { 'aria-hidden': true, inert: true }

const makeStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    player: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.BACKGROUND },
    slide: { position: 'absolute', top: 0, bottom: 0 },
    touch,
  })
