/*
 * Puts together the controls for one sound: the slider, or a reason in its place, over the
 * buttons. The slider and the jump buttons both report a position in seconds to `seek`, which
 * passes it to `TrackPlayerManager`. The player holds no playback state itself; the parts ask for
 * what they need by the same `audio`. A short layout leaves out jumping, speed and sharing.
 */
import { StyleSheet, Text, View } from 'react-native'
import { crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import type { Sound } from '@/platform/player/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { JumpButton, PlayButton, SpeedButton } from './buttons'
import { PlayerButton } from './PlayerButton'
import { TimeSlider } from './TimeSlider'
import { useDuration, useHalfPlayed } from './useSoundFacts'

export interface PlayerProps {
  audio: Sound
  /** Seconds. Without it the sound itself is asked. */
  duration?: number
  /** Why there is nothing to play: stands in place of the slider, over dimmed buttons. */
  disableText?: string
  /** Only the slider and the play button, always at normal speed. */
  isHidePrevNext?: boolean
  /**
   * Called just before playback starts, and not when the play button turns the press down for want
   * of a connection.
   */
  onPressPlay?: () => void
  onPressPause?: () => void
  /**
   * Called at the press, before the new speed is set.
   */
  onChangeSpeed?: () => void
  onHalfRecordPlayed?: () => void
  /** Adds the button that saves or shares the sound. */
  onPressShare?: () => void
}

/** Plays one recording, greeting or melody. */
export function Player({ audio, disableText, isHidePrevNext, ...props }: PlayerProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  // Compared with undefined, not tested for truth: giving the prop is what disables the player,
  // whatever the text says.
  const disabled = disableText !== undefined
  // The length has to be found first, as the half-played hook below works with it. Both hooks
  // stand above the early return, so they run in the same order in either layout.
  const duration = useDuration(audio, props.duration, disabled)
  useHalfPlayed(audio, duration, props.onHalfRecordPlayed)

  const play = { audio, disabled, onPressPlay: props.onPressPlay, onPressPause: props.onPressPause }

  // The one way to a new position for slider and jumps alike, so both leave a trace in the crash
  // log, written before the sound is touched.
  function seek(position: number) {
    crashlyticsLogMessage(`playerAction: position ${position}`)
    TrackPlayerManager.seekTo(audio, position)
  }

  // While disabled the slider isn't mounted at all, so there is nothing to drag.
  const progress = disabled ? (
    <Text style={styles.reason}>{disableText}</Text>
  ) : (
    <TimeSlider audio={audio} duration={duration} onSeek={seek} />
  )
  // This layout has no speed button, so `hasOneSpeed` keeps a speed chosen elsewhere from applying
  // here unseen.
  if (isHidePrevNext) {
    return (
      <View>
        {progress}
        <View style={styles.preview}>
          <PlayButton {...play} hasOneSpeed />
        </View>
      </View>
    )
  }

  // Jumps need the length to tell when they would pass the end.
  const jump = { audio, duration, disabled, onSeek: seek }
  return (
    <View>
      {progress}
      <View style={styles.buttons}>
        <View style={styles.side}>
          <SpeedButton disabled={disabled} onChangeSpeed={props.onChangeSpeed} />
        </View>
        <View style={styles.middle}>
          <JumpButton {...jump} isBack />
          <PlayButton {...play} />
          <JumpButton {...jump} />
        </View>
        <View style={[styles.side, styles.end]}>
          {props.onPressShare && (
            <>
              <View style={[styles.divider, disabled && styles.dividerDisabled]} />
              <PlayerButton
                icon="download"
                name={texts.HISTORY_CALL_DOWNLOAD_AND_SHARE}
                testID="player-share"
                disabled={disabled}
                onPress={props.onPressShare}
              />
            </>
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * The sides have equal shares, so the play button stays in the middle even without a share button:
 * a row 410 wide is split into 100, 210 and 100. The reason is at least as high as the slider's
 * row, which keeps the buttons from moving up when it takes the slider's place.
 */
const makeStyles = ({ constants, Player: theme }: Theme) =>
  StyleSheet.create({
    preview: { alignItems: 'center' },
    reason: {
      ...constants.fontBold,
      minHeight: theme.ProgressBar.height,
      paddingTop: 11,
      color: theme.disableColor,
      fontSize: constants.fonSize14,
      textAlign: 'center',
    },
    buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
    side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    end: { alignSelf: 'stretch', justifyContent: 'space-between' },
    middle: { flex: 2.1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
    divider: {
      width: theme.Divider.width,
      height: theme.Divider.height,
      marginLeft: 7,
      backgroundColor: theme.Divider.color,
    },
    dividerDisabled: { backgroundColor: theme.Divider.disabledColor },
  })
