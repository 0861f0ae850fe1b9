import { forgetAnswers } from '@/core/exchange/answers'
import type { CommandName } from '@/core/exchange/commandNames'
import { SceneRouter, type SceneKey, type SceneProps } from '@/core/router'
import { store } from '@/core/store/store'

interface Notice extends Omit<SceneProps['blackBox'], 'currentScene' | 'closeAction'> {
  /** Names of the commands whose answers no longer hold. What shows them loads again once the notice has gone. */
  changes?: readonly CommandName[]
}

/** Brings the user back to a list or card, and tells what has been done. */
export function returnTo(scene: SceneKey, { changes = [], ...notice }: Notice) {
  const { ws } = store.getState().login
  SceneRouter.jump(scene)
  SceneRouter.open('blackBox', { isTabBar: true, ...notice, closeAction: () => forgetAnswers(ws, ...changes) })
}
