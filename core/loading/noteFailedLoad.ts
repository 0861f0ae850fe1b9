import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { SceneRouter, type SceneKey } from '@/core/router'

/** Leaves a trace of a load that the exchange has refused. */
export function noteFailedLoad(what: string) {
  const scene: SceneKey | undefined = SceneRouter.currentScene
  crashlyticsLogMessage(`@@@ ${scene} ${what} error`)
  crashLog(scene, '')
}
