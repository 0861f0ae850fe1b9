/*
 * The play, jump and speed buttons of the player, each drawn by `PlayerButton`. They act on
 * `TrackPlayerManager`, while the chosen speed lives in the store as an index into one table. The
 * speed button writes that index and the play button reads it at the next start. Values needed
 * only at a press are read at that moment, which spares the buttons from being redrawn when they
 * change.
 */
import { crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { SceneRouter } from '@/core/router'
import { addListenHistoryAction, setIndexCurrentSpeed } from '@/core/store/actions'
import { store, useAppSelector, type RootState } from '@/core/store/store'
import type { Sound } from '@/platform/player/types'
import { useTexts } from '@/texts/useTexts'
import { PlayerButton } from './PlayerButton'
import { usePlayback } from './usePlayback'

/**
 * The labels follow this number, but the icons' names have 15 written into them: change them
 * together.
 */
const JUMP_SECONDS = 15

/**
 * The store keeps a place in this list, so a new order changes what a stored index means. The
 * first entry is the default.
 */
const speeds = [
  { rate: 1, icon: 'speed_x_1' },
  { rate: 1.25, icon: 'speed_x_1_25' },
  { rate: 1.5, icon: 'speed_x_1_5' },
  { rate: 2, icon: 'speed_x_2' },
] as const

/** One speed for all recordings, until the next sign-in. */
const readSpeed = ({ sessionSettings }: RootState) => sessionSettings.indexCurrentSpeed ?? 0

interface PlayButtonProps {
  audio: Sound
  disabled: boolean
  /** Plays at normal speed, whatever is chosen for recordings. */
  hasOneSpeed?: boolean
  onPressPlay?: () => void
  onPressPause?: () => void
}

export function PlayButton({ audio, disabled, hasOneSpeed, onPressPlay, onPressPause }: PlayButtonProps) {
  const texts = useTexts()
  const isPlaying = usePlayback(audio, state => state.isPlaying)

  // Without a connection a sound from the network is turned down before anything else happens: no
  // log, no entry in the listening history, no callback.
  function play() {
    if (!isOnDevice(audio) && !store.getState().network.isConnected) return
    crashlyticsLogMessage('playerAction: play')
    store.dispatch(addListenHistoryAction(audio.url))
    onPressPlay?.()
    TrackPlayerManager.playOneTrack(audio, hasOneSpeed ? 1 : speeds[readSpeed(store.getState())]?.rate)
  }

  // The manager's `pause` takes no sound; the button offers it only while its own `audio` is
  // playing.
  function pause() {
    crashlyticsLogMessage('playerAction: pause')
    onPressPause?.()
    TrackPlayerManager.pause()
  }

  // A sound without a title is announced by the action alone, with no comma after it.
  return (
    <PlayerButton
      icon={isPlaying ? 'player_pause' : 'player_play'}
      size={50}
      name={[isPlaying ? texts.SPOKEN_PAUSE : texts.SPOKEN_PLAY, audio.title].filter(Boolean).join(', ')}
      testID="player-play"
      disabled={disabled}
      onPress={isPlaying ? pause : play}
    />
  )
}

/** A recording that hasn't been sent yet plays without a connection too. */
const isOnDevice = ({ url }: Sound) => !url.startsWith('http')

interface JumpButtonProps {
  audio: Sound
  duration: number
  disabled: boolean
  isBack?: boolean
  onSeek: (position: number) => void
}

/** A jump beyond the end stops the sound and leads back to its beginning. */
export function JumpButton({ audio, duration, disabled, isBack, onSeek }: JumpButtonProps) {
  // In a sound of 60 seconds, forward from 50 gives 65, so it pauses and goes to 0; landing on 60
  // exactly does the same. Back from 10 gives −5, which becomes 0 and plays on. The pause comes
  // before the seek, or the sound would start over by itself.
  function jump() {
    analyticsEvent(`rewind_${SceneRouter.currentScene}_card`, { route: isBack ? 'back' : 'forward' })
    const { position } = TrackPlayerManager.stateOf(audio)
    const target = position + (isBack ? -JUMP_SECONDS : JUMP_SECONDS)
    const isBeyondEnd = target >= duration
    if (isBeyondEnd) TrackPlayerManager.pause()
    onSeek(isBeyondEnd ? 0 : Math.max(0, target))
  }

  return (
    <PlayerButton
      icon={isBack ? 'player_rewind_15' : 'player_skip_15'}
      name={isBack ? `−${JUMP_SECONDS}` : `+${JUMP_SECONDS}`}
      testID={isBack ? 'player-back' : 'player-forward'}
      disabled={disabled}
      onPress={jump}
    />
  )
}

export function SpeedButton({ disabled, onChangeSpeed }: { disabled: boolean; onChangeSpeed?: () => void }) {
  const texts = useTexts()
  const index = useAppSelector(readSpeed)
  // An index outside the table shows the first speed, icon and spoken rate together.
  const { rate, icon } = speeds[index] ?? speeds[0]

  // Goes round the table: from index 3, ×2, the next is (3 + 1) % 4 = 0, normal speed. The manager
  // is told for the present playback, the store for later ones; the new index also redraws this
  // button.
  function changeSpeed() {
    onChangeSpeed?.()
    const next = (index + 1) % speeds.length
    crashlyticsLogMessage(`playerAction: changeSpeed ${next}`)
    TrackPlayerManager.setRate(speeds[next]?.rate ?? 1)
    store.dispatch(setIndexCurrentSpeed(next))
  }

  return (
    <PlayerButton
      icon={icon}
      size={{ width: 45, height: 24 }}
      name={`${texts.SPOKEN_SPEED} ×${rate}`}
      testID="player-speed"
      disabled={disabled}
      onPress={changeSpeed}
    />
  )
}
