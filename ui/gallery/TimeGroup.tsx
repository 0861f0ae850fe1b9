import { useState } from 'react'
import { WhiteButton } from '../buttons/WhiteButton'
import { P } from '../texts/Typography'
import { chooseTime } from '../timePicker/chooseTime'
import { TimePicker } from '../timePicker/TimePicker'
import { Example, Examples } from './Example'

const NINE = 9 * 3600 + 30 * 60

export default function TimeGroup() {
  const [time, setTime] = useState(NINE)
  const [asked, setAsked] = useState<number | undefined>(NINE)
  return (
    <Examples>
      <Example title="A time of day">
        <TimePicker name="Beginning" time={NINE} onChange={setTime} />
        <P testID="time">{time / 60}</P>
      </Example>
      <Example title="Asked for in a popup">
        <P testID="asked">{asked === undefined ? 'none' : asked / 60}</P>
        <WhiteButton
          text="Choose a time"
          onPress={async () => setAsked(await chooseTime('Beginning', asked ?? NINE))}
        />
      </Example>
    </Examples>
  )
}
