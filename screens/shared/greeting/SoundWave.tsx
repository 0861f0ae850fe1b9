import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'

const BARS = 9

/** Moves as the recording goes on; without one it is a still picture. */
export function SoundWave({ milliseconds }: { milliseconds?: number }) {
  const { wave } = useTheme().RecordAudio
  const styles = useStyles(makeStyles)
  if (milliseconds === undefined) return <IconBLK name="spectrogram" size={wave.size} color={wave.color} />
  return (
    <View aria-hidden style={styles.wave}>
      {Array.from({ length: BARS }, (_, bar) => (
        <View key={bar} style={[styles.bar, { height: `${heightOf(bar, milliseconds)}%` }]} />
      ))}
    </View>
  )
}

/** In per cent. Bars in the middle are higher, and neighbours never move alike. */
function heightOf(bar: number, milliseconds: number) {
  const most = 70 - 12 * Math.abs(bar - (BARS - 1) / 2)
  return 8 + most * Math.abs(Math.sin(milliseconds / 300 + bar * 2))
}

const makeStyles = ({ RecordAudio: { wave } }: Theme) =>
  StyleSheet.create({
    wave: {
      width: wave.size,
      height: wave.size,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
    },
    bar: { width: 4, borderRadius: 2, backgroundColor: wave.color },
  })
