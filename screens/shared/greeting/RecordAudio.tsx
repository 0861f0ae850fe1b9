import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useUnsaved } from '@/core/form/unsaved'
import type { LocalFile } from '@/platform/files/types'
import { isAndroid } from '@/platform/look'
import { soundFormat, useRecorder } from '@/platform/recorder'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SoundWave } from './SoundWave'

/** The exchange takes files of up to 10 MB: 5 min 27 s. */
const LONGEST_MS = 320_000

interface RecordAudioProps {
  /** Of the file, without its extension. */
  name: string
  /** Told the recording once the user has ended it; nothing when the device has let him down. */
  onStopRecord: (file: LocalFile | undefined) => void
}

/** One button to begin and end a recording. Whoever takes it off the screen ends it too. */
export function RecordAudio({ name, onStopRecord }: RecordAudioProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { isRecording, milliseconds, start, stop } = useRecorder()
  useUnsaved(isRecording)

  async function press() {
    if (isRecording) onStopRecord(await stop())
    else if (!(await start(name))) onStopRecord(undefined)
  }

  const end = useEffectEvent(() => void press())
  useEffect(() => {
    if (!isRecording) return
    const timer = setTimeout(() => end(), LONGEST_MS)
    return () => clearTimeout(timer)
  }, [isRecording])

  const wave = <SoundWave milliseconds={isRecording ? milliseconds : undefined} />
  return (
    <View style={styles.recorder}>
      {isAndroid && wave}
      <Text style={styles.title}>{`${name}.${soundFormat.extension}`}</Text>
      <Text testID="recorded_time" style={styles.time}>
        {formatTime(milliseconds)}
      </Text>
      {!isAndroid && wave}
      <Pressable
        role="switch"
        aria-checked={isRecording}
        aria-label={texts.RECORD_AUDIO}
        testID="record"
        onPress={press}
        style={styles.border}
      >
        <View style={isRecording ? styles.stop : styles.start} />
      </Pressable>
    </View>
  )
}

/** Minutes, seconds and hundredths. */
function formatTime(milliseconds: number) {
  const part = (value: number) => String(Math.floor(value)).padStart(2, '0')
  const time = `${part((milliseconds / 60_000) % 60)}:${part((milliseconds / 1000) % 60)}`
  return `${time}${isAndroid ? ':' : ','}${part((milliseconds % 1000) / 10)}`
}

const makeStyles = ({ RecordAudio: { title, time, button, buttonBorder } }: Theme) => {
  const dot = ({ size, radius }: { size: number; radius: number }) => ({
    width: size,
    height: size,
    borderRadius: radius,
    backgroundColor: button.color,
  })
  return StyleSheet.create({
    recorder: { alignItems: 'center', gap: 10 },
    title: { ...title.fontStyle, color: title.color, fontSize: title.fontSize },
    time: { ...time.fontStyle, color: time.color, fontSize: time.fontSize, fontVariant: ['tabular-nums'] },
    border: {
      width: buttonBorder.size,
      height: buttonBorder.size,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: buttonBorder.width,
      borderRadius: buttonBorder.radius,
      borderColor: buttonBorder.color,
    },
    start: dot(button.start),
    stop: dot(button.stop),
  })
}
