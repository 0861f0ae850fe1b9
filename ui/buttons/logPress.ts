import { crashlyticsLog } from '@/core/analytics/crashLog'
import { SceneRouter } from '@/core/router'

/** Leaves a trace of the press for a later crash report. */
export const logPress = (component: string) => crashlyticsLog({ scene: SceneRouter.currentScene, component })
