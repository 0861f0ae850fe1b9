import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { correctAnswer } from '@/core/exchange/answers'
import { useSave } from '@/core/loading/useSave'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { getMediaList, type MediaFile } from '@/core/requests/media'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { useAppSelector } from '@/core/store/store'
import type { LocalFile } from '@/platform/files/types'
import { pickSoundFile } from '@/platform/soundFile'
import { currentTexts } from '@/texts/table'
import { isAccepted, sendSound } from './sendSound'

/** Brings sound files from the device to the company. A failure is told, with a way to go on. */
export function useUpload(onUploaded: (file: MediaFile) => void) {
  const { save } = useSave()
  const session = useAppSelector(state => state.login.ws)
  const account = useAppSelector(state => state.auth.account ?? '')

  /** Without a file the user chooses one. */
  async function uploadFile(file?: LocalFile): Promise<void> {
    TrackPlayerManager.pause()
    const candidate = file ?? (await pickSoundFile().catch(() => undefined))
    if (candidate === 'cancelled' || !session) return
    if (!candidate) return showErrorPopup('not sent', () => uploadFile())
    if (!isAccepted(candidate)) return showErrorPopup('wrong file', () => uploadFile())

    const popup = SceneRouter.open('popupWaiting', { text: currentTexts.LOADING_FILE, withoutOpacity: true })
    const answer = await save(ask => sendSound(ask, account, candidate), {
      changes: ['getmedialist'],
      isOwn: () => true,
    })
    SceneRouter.close(popup)
    if (!answer) return
    if (!answer.ok) return showErrorPopup('not sent', () => uploadFile(candidate))

    const { data: sound } = answer
    correctAnswer(session, getMediaList({ type: 'messages' }), sounds => [
      ...sounds.filter(({ storageFileName }) => storageFileName !== sound.storageFileName),
      sound,
    ])
    onUploaded(sound)
    amplitudeEvent(ampEvents.GREETING_SUCCESS)
    SceneRouter.open('blackBox', { iconName: 'success', text: currentTexts.FILE_IS_LOADED })
  }

  return uploadFile
}

function showErrorPopup(problem: 'wrong file' | 'not sent', retryFunc: () => Promise<void>) {
  const texts = currentTexts
  const isWrong = problem === 'wrong file'
  const title = isWrong ? texts.LOADING_ERROR_FILE : texts.LOADING_ERROR
  const text = isWrong ? texts.LOADING_ERROR_FILE_TEXT : texts.LOADING_ERROR_TEXT

  amplitudeEvent(ampEvents.GREETING_ERROR)
  void tell({
    title,
    text,
    icon: { name: 'cross_big' },
    close: texts.CANCEL,
    action: {
      title: isWrong ? texts.CHOOSE_ANOTHER_FILE : texts.REPEAT,
      method() {
        amplitudeEvent(ampEvents.GREETING_REPEAT_DOWNLOAD)
        void retryFunc()
      },
    },
    onCancel: () => amplitudeEvent(ampEvents.GREETING_CANCEL_DOWNLOAD),
  })
}
