import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { P } from '../texts/Typography'
import { twoDigits, Wheel } from './Wheel'

const HOUR = 3600
const MINUTE = 60

interface TimePickerProps {
  /** What the time is for, said by screen readers. */
  name: string
  /** Seconds after midnight: where the wheels stand at first. */
  time: number
  /** Told of each change, in whole minutes. */
  onChange: (time: number) => void
}

/** Two wheels for a time of day. */
export function TimePicker({ name, time, onChange }: TimePickerProps) {
  const [hours, setHours] = useState(Math.floor(time / HOUR) % 24)
  const [minutes, setMinutes] = useState(Math.floor((time % HOUR) / MINUTE))
  const shared = { name, spoken: `${twoDigits(hours)}:${twoDigits(minutes)}` }

  function change(nextHours: number, nextMinutes: number) {
    setHours(nextHours)
    setMinutes(nextMinutes)
    onChange(nextHours * HOUR + nextMinutes * MINUTE)
  }

  return (
    <View style={styles.wheels}>
      <Wheel {...shared} count={24} first={hours} onChoose={value => change(value, minutes)} testID="hours" />
      <P bold fontSize={22}>
        :
      </P>
      <Wheel {...shared} count={60} first={minutes} onChoose={value => change(hours, value)} testID="minutes" />
    </View>
  )
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', justifyContent: 'center', gap: 8 },
})
