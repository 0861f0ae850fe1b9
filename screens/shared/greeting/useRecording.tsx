import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { SceneRouter } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import { BLOCKED, GRANTED, recordingPermissions, UNAVAILABLE } from '@/core/utils/permissions'
import type { LocalFile } from '@/platform/files/types'
import { checkPermission, requestPermission } from '@/platform/permissions'
import type { AskPermission, PermissionStatus } from '@/platform/permissions/types'
import { currentTexts } from '@/texts/table'
import { RecordAudio } from './RecordAudio'
import { RecordedSound } from './RecordedSound'

/** Records with the microphone, lets the user hear the result, and sends it if he likes it. */
export function useRecording(send: (file: LocalFile) => Promise<void>) {
  const [isImpossible, setImpossible] = useState(false)
  const isAsking = useRef(false) // a second press while the user reads the question would open two recorders

  useEffect(() => {
    void askAll(checkPermission).then(answers => setImpossible(answers.some(isFinal)))
  }, [])

  async function recordAudio() {
    if (isAsking.current) return
    isAsking.current = true
    TrackPlayerManager.pause()
    const answers = await askAll(requestPermission)
    isAsking.current = false
    if (answers.some(isFinal)) setImpossible(true)
    else if (answers.every(answer => answer === GRANTED)) record(send)
  }

  return { recordAudio, isImpossible }
}

/** Only the system's settings can change it, or not even they. */
const isFinal = (answer: PermissionStatus) => answer === BLOCKED || answer === UNAVAILABLE

/** One after the other: a phone drops a question that comes while another one is shown. */
async function askAll(ask: AskPermission) {
  const answers: PermissionStatus[] = []
  for (const permission of recordingPermissions) answers.push(await ask(permission))
  return answers
}

function record(send: (file: LocalFile) => Promise<void>) {
  const name = dayjs().format('HH:mm DD-MM-YYYY')
  const popup = SceneRouter.open('popup', {
    firstAction: { title: name, info: { content: <RecordAudio name={name} onStopRecord={finish} /> } },
    cancelText: currentTexts.CANCEL,
  })

  function finish(file: LocalFile | undefined) {
    SceneRouter.close(popup)
    if (file) showPlayerPopup(file, send)
    else CustomErrorAlert({ reload: () => record(send) })
  }
}

function showPlayerPopup(file: LocalFile, send: (file: LocalFile) => Promise<void>) {
  SceneRouter.open('popup', {
    firstAction: { info: { title: file.name, content: <RecordedSound file={file} /> } },
    secondAction: { title: currentTexts.UPLOAD, method: () => void send(file) },
    cancelText: currentTexts.CANCEL,
  })
}
