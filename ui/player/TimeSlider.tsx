/*
 * Shows the elapsed and remaining time around a track that can be dragged, tapped or adjusted in
 * steps. The position comes from playback until a finger takes hold; then `useFinger` supplies it,
 * and `onSeek` is called once, on release. Touches are turned into seconds with the slider's
 * measured width and left edge.
 */
import { useRef, useState } from 'react'
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { formatWait } from '@/core/utils/dates'
import { adjust } from '@/platform/press'
import type { Sound } from '@/platform/player/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { usePlayback } from './usePlayback'

/**
 * How far one step of an accessibility or keyboard adjustment moves.
 */
const STEP_SECONDS = 5

interface TimeSliderProps {
  audio: Sound
  /** Seconds; 0 while unknown. */
  duration: number
  onSeek: (position: number) => void
}

/** How far a sound has played. It alone is drawn anew while the sound plays. */
export function TimeSlider({ audio, duration, onSeek }: TimeSliderProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const played = usePlayback(audio, state => state.position)
  const { held, width, responder } = useFinger(duration, onSeek)

  // A finger wins over playback. The result is capped at the length, so 10.3 of 10 seconds shows
  // as 10; an unknown length of 0 becomes Infinity, or it would hold the elapsed time at 0.
  const position = Math.min(held ?? played, duration || Infinity)
  // Guards against dividing by an unknown length.
  const share = duration ? position / duration : 0
  // Both times are cut to whole seconds before subtracting: at 65.9 of 180.4 seconds the right
  // side formats 65 − 180 = −115, and both labels change together.
  const elapsed = Math.floor(position)
  // A step counts from the played position and stays within the sound: from 3 seconds, one step
  // back gives 0, not −2. The thumb travels the width less its own, so it stays inside: 12 wide on
  // 300, it stands at 144 half-way.
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{formatWait(elapsed)}</Text>
      <View
        {...responder}
        {...adjust(step => onSeek(Math.min(duration, Math.max(0, played + step * STEP_SECONDS))))}
        accessible
        tabIndex={0}
        role="slider"
        aria-label={texts.SPOKEN_POSITION}
        aria-valuemin={0}
        aria-valuemax={Math.floor(duration)}
        aria-valuenow={elapsed}
        aria-valuetext={formatWait(elapsed)}
        testID="player-slider"
        style={styles.area}
      >
        <View style={styles.track}>
          <View style={[styles.passed, { width: `${share * 100}%` }]} />
        </View>
        <View style={[styles.thumb, { transform: [{ translateX: share * (width - styles.thumb.width) }] }]} />
      </View>
      <Text style={[styles.time, styles.remaining]}>{formatWait(elapsed - Math.floor(duration))}</Text>
    </View>
  )
}

/** The slider keeps to the finger; the sound follows when it is let go. */
function useFinger(duration: number, onSeek: (position: number) => void) {
  // Undefined while no finger is down; 0 is a real position.
  const [held, setHeld] = useState<number>()
  const [width, setWidth] = useState(0)
  // Refs, since neither value is drawn and a change needs no new render.
  const left = useRef(0)
  const hasMoved = useRef(false)

  // With the left edge at 50, a width of 200 and 120 seconds, a touch at 100 gives a quarter, 30
  // seconds. Beyond either edge the share stops at 0 or 1.
  const positionAt = ({ nativeEvent }: GestureResponderEvent) =>
    duration * Math.min(1, Math.max(0, (nativeEvent.pageX - left.current) / width))

  return {
    held,
    width,
    responder: {
      onLayout: ({ nativeEvent }: { nativeEvent: { layout: { width: number } } }) => setWidth(nativeEvent.layout.width),
      // No touch is taken before the layout is measured and the length known, so `positionAt`
      // doesn't divide by 0.
      onStartShouldSetResponder: () => duration > 0 && width > 0,
      // Keeps the drag when a scroll view around the slider asks for it.
      onResponderTerminationRequest: () => false,
      onResponderGrant(event: GestureResponderEvent) {
        // Must come before `positionAt`, which reads it. It is measured at each touch, as the
        // slider may have moved on the page since the last one.
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX
        hasMoved.current = false
        setHeld(positionAt(event))
      },
      onResponderMove(event: GestureResponderEvent) {
        hasMoved.current = true
        setHeld(positionAt(event))
      },
      // A tap seeks too; `hasMoved` only chooses which event is reported.
      onResponderRelease(event: GestureResponderEvent) {
        setHeld(undefined)
        onSeek(positionAt(event))
        analyticsEvent(hasMoved.current ? 'swipe_record_history_card' : 'touch_scroll_history_card')
      },
      // When the touch is taken away the slider returns to the played position, without seeking.
      onResponderTerminate: () => setHeld(undefined),
    },
  }
}

/**
 * The track and the thumb let touches through, so `locationX` is measured from the edge of the
 * whole area and not from one of them.
 */
const makeStyles = ({ colors, Player: theme }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', height: theme.ProgressBar.height },
    time: {
      ...theme.Time.fontStyle,
      minWidth: theme.Time.width,
      paddingRight: 6,
      color: theme.Time.color,
      fontSize: theme.Time.fontSize,
    },
    remaining: { paddingLeft: 6, paddingRight: 0, textAlign: 'right' },
    area: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
    track: {
      height: theme.sliderHeight,
      borderRadius: theme.borderRadius,
      overflow: 'hidden',
      backgroundColor: theme.sliderBackgroundColor,
      pointerEvents: 'none',
    },
    passed: { height: '100%', backgroundColor: colors.MAIN },
    thumb: { ...theme.Tumb, position: 'absolute', left: 0, pointerEvents: 'none' },
  })
