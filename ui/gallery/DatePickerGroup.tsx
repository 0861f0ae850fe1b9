import { useState } from 'react'
import { View } from 'react-native'
import { formatDate, startOfDay } from '@/core/utils/dates'
import { MainHeader } from '../pages/MainHeader'
import { DatePicker } from '../popups/DatePicker'

export default function DatePickerGroup() {
  const [title, setTitle] = useState('Period')
  return (
    <View style={{ flex: 1 }}>
      <DatePicker
        rec_exp={800}
        from={startOfDay(undefined, -12)}
        paddingBottom={40}
        onSelect={({ from, to }) => setTitle(formatDate([from, to]))}
      />
      <MainHeader title={title} />
    </View>
  )
}
