import { minSaveTime, PARTNER } from '@/core/config/constants'
import { useSave } from '@/core/loading/useSave'
import { sendFeedback, type FeedbackData } from '@/core/requests/settings'
import { store } from '@/core/store/store'
import { readDeviceFacts } from '@/platform/device'
import { look } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'

interface Reports {
  /** Each try begins with it. */
  onSend: () => void
  /** The exchange has answered, but not taken the message. */
  onRefused: () => void
}

/** Sends a message to the makers of the app, with what they need to know to understand it. */
export function useFeedback({ onSend, onRefused }: Reports) {
  const texts = useTexts()
  const { save } = useSave()

  /** True once the exchange has taken it: until then nothing of it may be lost. */
  return async function send(message: Pick<FeedbackData, 'message' | 'email' | 'rating' | 'role'>) {
    const answer = await save(
      async ask => {
        onSend()
        const answer = await ask(sendFeedback(await describe(message)))
        if (!answer.ok && answer.reason === 'refused') onRefused()
        return answer
      },
      { waiting: texts.SETTINGS_FEEDBACK_WAITING, atLeast: minSaveTime, request: 'sendfeedback' },
    )
    return !!answer?.ok
  }
}

async function describe({ role, ...words }: Pick<FeedbackData, 'message' | 'role'>): Promise<FeedbackData> {
  const { version, buildNumber, systemVersion, brand, model } = await readDeviceFacts()
  return {
    feedbackType: 'feedback',
    ...words,
    partner: PARTNER,
    version,
    build: buildNumber,
    login: store.getState().auth.account,
    role,
    os: look,
    osVersion: systemVersion,
    device: `${brand} ${model}`,
  }
}
