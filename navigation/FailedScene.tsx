import { useEffect } from 'react'
import { answersOf } from '@/core/exchange/answers'
import { SceneRouter, type SceneId, type SceneKey } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import { store } from '@/core/store/store'
import { FailureView } from '@/ui/pages/FailureView'
import { Page } from '@/ui/pages/Page'
import { getGivenProps, isFirstInStack } from './openScenes'
import { sceneTable } from './sceneTable'

interface FailedSceneProps {
  id: SceneId
  name: SceneKey
  title?: string
  onRetry: () => void
}

/** Takes the place of a screen that can't be drawn; the rest of the app stays. */
export function FailedScene({ id, name, title, onRetry }: FailedSceneProps) {
  const { stack, entrance } = sceneTable[name]
  if (!stack && !entrance) return <FailedPopup id={id} />

  function tryAgain() {
    const { ws } = store.getState().login
    if (ws) answersOf(ws).drop() // the screen may have failed on one of them
    onRetry()
  }
  return (
    <Page title={title} back={isFirstInStack(id) ? false : undefined}>
      <FailureView isInList failure="refused" onRetry={tryAgain} />
    </Page>
  )
}

/** The popup that tells of a failure: should it fail itself, nothing more is told. */
let told: SceneId | undefined

/** Closes, for nobody could; whoever waits for the popup is told as after any other end. */
function FailedPopup({ id }: { id: SceneId }) {
  useEffect(() => {
    const { onClose } = getGivenProps(id) as { onClose?: () => void }
    SceneRouter.close(id)
    onClose?.()
    if (told !== id) told = CustomErrorAlert({})
  }, [id])
  return null
}
