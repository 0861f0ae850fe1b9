import { askFirst } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'
import { TimePicker } from './TimePicker'

/** Asks for a time of day, in seconds after midnight. Nothing when the user has changed his mind. */
export async function chooseTime(title: string, time: number): Promise<number | undefined> {
  let chosen = time
  const content = <TimePicker name={title} time={time} onChange={next => (chosen = next)} />
  const isChosen = await askFirst({ title, content, confirm: currentTexts.ANDROID_OK_BUTTON })
  return isChosen ? chosen : undefined
}
