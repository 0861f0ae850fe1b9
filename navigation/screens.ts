import { useEffect, useReducer, useState, type ComponentType } from 'react'
import type { SceneKey } from '@/core/router'
import { sceneTable } from './sceneTable'

/** Whatever a scene was opened with, and its title. */
type Screen = ComponentType<{ title?: string }>

const screens = new Map<SceneKey, Screen>()

async function fetchScreen(name: SceneKey) {
  const screen = await sceneTable[name].screen()
  screens.set(name, screen as Screen)
}

/** The screen of a scene, as soon as it is there; after a failure a way to try again. */
export function useScreen(name: SceneKey) {
  const [hasFailed, setFailed] = useState(false)
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const Screen = screens.get(name)

  useEffect(() => {
    if (!Screen && !hasFailed) fetchScreen(name).then(redraw, () => setFailed(true))
  }, [name, Screen, hasFailed])

  return { Screen, retry: hasFailed ? () => setFailed(false) : undefined }
}

const idle = () =>
  new Promise<unknown>(resolve =>
    typeof requestIdleCallback === 'function' ? requestIdleCallback(resolve) : setTimeout(resolve, 50),
  )

/** Fetches the other screens while the app has nothing to do, so that the first tap finds them ready. */
export async function fetchScreensAhead() {
  for (const name of Object.keys(sceneTable) as SceneKey[]) {
    await idle()
    if (!screens.has(name)) await fetchScreen(name).catch(() => {}) // the scene itself tries again
  }
}
