import { SceneRouter } from '@/core/router'
import type { BlackBoxProps } from '@/ui/popups/types'

/** Tells that something has been done, clear of the tabs when the user is back in the list. */
export const notify = (notice: BlackBoxProps) =>
  SceneRouter.open('blackBoxModal', { isTabBar: SceneRouter.currentScene === 'history', ...notice })
