import type { SceneKey } from '@/core/router'
import type { SceneTable } from './sceneRow'

/**
 * Every scene of the app, a row each. Two lines make a new one:
 * in `sceneProps.ts` its key and the props that it is opened with, here its screen and the stack that it opens in.
 * `SceneRouter.open('key', props)` opens it then, and does not compile before.
 */
export const sceneTable: SceneTable = {
  // The sign-in
  loginScene: {
    screen: () => import('./FirstLogin').then(file => file.FirstLogin),
    stack: 'login',
    entrance: 'fade',
  },

  // Calls
  history: {
    screen: () => import('./FirstTab').then(file => file.FirstTab),
    stack: 'historyTab',
    showsTabBar: true,
  },
}

export const isScene = (name: string): name is SceneKey => name in sceneTable
