import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeCountedEvent, amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { capitalize } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { Player } from '@/ui/player/Player'
import { useScreenSize } from '@/ui/useScreenSize'
import { getCallTitle, getRecordDuration, hasRecord, whyNoRecord } from './callRecording'
import type { CallCardsProps, RecordedCall } from '@/ui/popups/swiperCardProps'

interface PlayerControlerProps extends Pick<CallCardsProps, 'isCallRecordsEnabled' | 'onShare'> {
  call: RecordedCall
}

/** The panel below the cards of calls: plays the recording of the call in view. */
export function PlayerControler({ call, isCallRecordsEnabled, onShare }: PlayerControlerProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { bottomInset } = useScreenSize()
  const { id, audio = '', date } = call
  const events = call.isInternal ? internalEvents : companyEvents
  const title = getCallTitle(call)

  // The sound belongs to the card: it ends when the card is swiped away, and with the sheet, whatever closes that.
  useEffect(() => () => TrackPlayerManager.clear(), [id, audio])

  return (
    <View onStartShouldSetResponder={() => true} style={[styles.panel, { paddingBottom: 20 + bottomInset }]}>
      <Player
        audio={{ id, url: audio, title: capitalize(date), artist: title && texts[title] }}
        duration={getRecordDuration(call)}
        disableText={hasRecord(call) ? undefined : texts[whyNoRecord(call, isCallRecordsEnabled)]}
        onPressPlay={events.play}
        onPressPause={events.pause}
        onChangeSpeed={events.speed}
        onHalfRecordPlayed={events.halfPlayed}
        onPressShare={onShare && (() => (events.share(), onShare(call)))}
      />
    </View>
  )
}

const companyEvents = {
  play: () => void amplitudeCountedEvent(ampEvents.HISTORY_CARD_PLAYER_PLAY),
  pause: () => amplitudeEvent(ampEvents.HISTORY_CARD_PLAYER_PAUSE),
  speed() {
    analyticsEvent('speed_history_card')
    amplitudeEvent(ampEvents.HISTORY_CARD_PLAYER_SPEED)
  },
  halfPlayed: () => void amplitudeCountedEvent(ampEvents.HISTORY_CARD_PLAYER_SUCCESS),
  share: () => amplitudeEvent(ampEvents.HISTORY_CARD_SHARE),
}

const internalEvents: typeof companyEvents = {
  play() {
    analyticsEvent('play_int_history_card')
    void amplitudeCountedEvent(ampEvents.HISTORY_INTERNAL_CARD_PLAYER_PLAY)
  },
  pause() {
    analyticsEvent('pause_int_history_card')
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_CARD_PLAYER_PAUSE)
  },
  speed() {
    analyticsEvent('speed_int_history_card')
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_CARD_PLAYER_SPEED)
  },
  halfPlayed: () => void amplitudeCountedEvent(ampEvents.HISTORY_INTERNAL_CARD_PLAYER_SUCCESS),
  share() {
    analyticsEvent('share_int_history_card')
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_CARD_SHARE)
  },
}

const makeStyles = ({ HistoryCard: theme }: Theme) =>
  StyleSheet.create({
    panel: {
      ...theme.shadow,
      minHeight: 140,
      paddingTop: 10,
      paddingHorizontal: 32,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: theme.audioAreaBackground,
    },
  })
