import { View } from 'react-native'
import { SceneRouter } from '@/core/router'
import { isIos } from '@/platform/look'
import { currentTexts } from '@/texts/table'
import { TextBold } from '@/ui/texts/Typography'
import { chooseTime } from '@/ui/timePicker/chooseTime'
import { TimePicker } from '@/ui/timePicker/TimePicker'

interface TimeQuestion {
  /** Name of the day. */
  day: string
  /** The beginning of the working day (0) or its end (1). */
  bound: 0 | 1
  seconds: number
  onOneDay: (seconds: number) => void
  onAllDays: (seconds: number) => void
}

/** Asks when a working day begins or ends, and whether that holds for all of them. */
export const editTime = (question: TimeQuestion) => (isIos ? askWithWheels(question) : askForDaysFirst(question))

const nameBound = (bound: 0 | 1) =>
  bound === 0 ? currentTexts.WORK_TIME_EDIT_START_DAY : currentTexts.WORK_TIME_EDIT_END_DAY

function askForDaysFirst({ bound, seconds, onOneDay, onAllDays }: TimeQuestion) {
  async function ask(apply: (seconds: number) => void) {
    const chosen = await chooseTime(nameBound(bound), seconds)
    if (chosen !== undefined) apply(chosen)
  }
  SceneRouter.open('popupLeftIcon', {
    data: [
      { text: currentTexts.WORK_TIME_EDIT_ONE_DAY, method: () => void ask(onOneDay) },
      { text: currentTexts.WORK_TIME_EDIT_ALL_DAYS, method: () => void ask(onAllDays) },
    ],
  })
}

function askWithWheels({ day, bound, seconds, onOneDay, onAllDays }: TimeQuestion) {
  let chosen = seconds
  const title = nameBound(bound)
  const content = (
    <View>
      <TextBold bottom={10} style={{ textAlign: 'center' }}>
        {title}
      </TextBold>
      <TimePicker name={title} time={seconds} onChange={next => (chosen = next)} />
    </View>
  )
  SceneRouter.open('popup', {
    firstAction: { info: { title: day, content }, style: { textAlign: 'center' } },
    secondAction: { title: currentTexts.WORK_TIME_EDIT_ONE_DAY, method: () => onOneDay(chosen) },
    thirdAction: { title: currentTexts.WORK_TIME_EDIT_ALL_DAYS, method: () => onAllDays(chosen) },
    cancelText: currentTexts.CANCEL,
  })
}
