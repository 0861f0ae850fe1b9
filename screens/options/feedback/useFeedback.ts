import { minSaveTime, PARTNER } from '@/core/config/constants'
import { sendFeedback, type FeedbackData } from '@/core/requests/settings'
import { useSave } from '@/core/session/useSave'
import { store } from '@/core/store/store'
import { readDeviceFacts } from '@/platform/device'
import { platform } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'

/** Sends a message to the makers of the app, with what they need to know to understand it. */
export function useFeedback() {
  const texts = useTexts()
  const { save } = useSave()

  /** True once the exchange has taken it: until then nothing of it may be lost. */
  return async function send(message: Pick<FeedbackData, 'message' | 'email' | 'rating' | 'role'>) {
    const { version, buildNumber, systemVersion, brand, model } = await readDeviceFacts()
    const data: FeedbackData = {
      feedbackType: 'feedback',
      ...message,
      partner: PARTNER,
      version,
      build: buildNumber,
      login: store.getState().auth.account,
      os: platform,
      osVersion: systemVersion,
      device: `${brand} ${model}`,
    }
    const answer = await save(sendFeedback(data), { waiting: texts.SETTINGS_FEEDBACK_WAITING, atLeast: minSaveTime })
    return !!answer?.ok
  }
}
