import { useEffect, useReducer, useState, type ComponentType } from 'react'
import { getPartner } from '@/core/config/partner'
import { useReconnect } from '@/core/loading/useReconnect'
import type { SceneKey } from '@/core/router'
import { store } from '@/core/store/store'
import { idle } from '@/platform/idle'
import { loadPart } from '@/platform/loadPart'
import { fetchList } from '@/platform/virtualList'
import { isLayer, isScene, sceneTable } from './sceneTable'

/** Whatever a scene was opened with, and its title. */
type Screen = ComponentType<{ title?: string }>

const screens = new Map<string, Screen>()

const placeOf = (name: SceneKey) => (sceneTable[name].differsByPartner ? `${name} ${getPartner()}` : name)

async function fetchScreen(name: SceneKey) {
  const place = placeOf(name)
  const screen = await sceneTable[name].screen(getPartner())
  screens.set(place, screen as Screen)
}

/** A failure doesn't matter: the scene itself tries again. */
const fetchEarly = (name: SceneKey) => fetchScreen(name).catch(() => {})

/** The screen of a scene, as soon as it is there; after a failure a way to try again. */
export function useScreen(name: SceneKey) {
  const [hasFailed, setFailed] = useState(false)
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const Screen = screens.get(placeOf(name))

  useEffect(() => {
    if (!Screen && !hasFailed) fetchScreen(name).then(redraw, () => setFailed(true))
  }, [name, Screen, hasFailed])
  useReconnect(() => setFailed(false))

  return { Screen, retry: hasFailed ? () => setFailed(false) : undefined }
}

/** Begins with what the app will show first, while it is still finding out whether the user is signed in. */
export function fetchFirstScreens() {
  const isSaved = store.getState().auth.url !== null
  const names: SceneKey[] = isSaved ? ['dashboard', 'history'] : ['loginScene']
  names.forEach(fetchEarly)
}

/** Fetches the others while the app has nothing to do, so that the first tap finds them ready. Popups come first. */
export async function fetchOtherScreens() {
  await idle()
  void fetchList()
  const names = Object.keys(sceneTable).filter(isScene)
  for (const name of [...names.filter(isLayer), ...names]) {
    await idle()
    if (!screens.has(placeOf(name))) await loadPart(() => fetchScreen(name))
  }
}
