import { useSyncExternalStore } from 'react'
import type { SceneId, SceneKey } from '@/core/router'
import { openStacks } from '@/platform/sceneStacks'
import type { StackName } from '@/core/router/sceneRow'
import { sceneTable } from './sceneTable'

export interface OpenScene {
  readonly key: SceneId
  readonly name: SceneKey
  /** A popup on its way out: it is seen for another moment, and open no more. */
  readonly isLeaving?: boolean
}

export type Scenes = readonly OpenScene[]

/** The scenes of each stack, and which stack is shown. */
export interface Stacks {
  readonly index: number
  readonly routes: readonly { readonly name: StackName; readonly state: { readonly routes: Scenes } }[]
}

/** Popups, sheets and notices, the newest last. They lie over the stacks, whose scenes stay alive and visible. */
let layers: Scenes = []

/** What each scene was opened with. There are functions among it, which the navigator's state can't hold. */
const givenProps = new Map<SceneId, object>()

let current: OpenScene | undefined
let previous: OpenScene | undefined
let scenesMade = 0

const listeners = new Set<() => void>()

/** Tells after each change of what is open or of what it was given; the result ends it. */
export function onScenesChange(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const isNotice = ({ name }: OpenScene) => !!sceneTable[name].isNotice

/** Notices and popups on their way out go by themselves, whatever happens to the scenes below. */
export const goesByItself = (layer: OpenScene) => layer.isLeaving || isNotice(layer)

const tell = () => listeners.forEach(listener => listener())

// Reading

export const getStacks = () => openStacks.get() as Stacks | undefined
export const getLayers = () => layers
/** The scene that the user is in. A notice over it changes nothing. */
export const getCurrent = () => current
/** The scene that the user was in before. */
export const getPrevious = () => previous

export const useLayers = () => useSyncExternalStore(onScenesChange, getLayers, getLayers)

export const getGivenProps = (id: SceneId) => givenProps.get(id) ?? {}

export function useGivenProps(id: SceneId | undefined) {
  const read = () => (id ? givenProps.get(id) : undefined)
  return useSyncExternalStore(onScenesChange, read, read)
}

export const isOnTop = (id: SceneId | undefined) => !!id && current?.key === id

/** There is no way back from it. */
export const isFirstInStack = (id: SceneId) => !!getStacks()?.routes.some(({ state }) => state.routes[0]?.key === id)

export function useIsOnTop(id: SceneId | undefined) {
  const read = () => isOnTop(id)
  return useSyncExternalStore(onScenesChange, read, read)
}

// Changing

export function makeScene(name: SceneKey, props: object = {}): OpenScene {
  const scene = { key: `${name}-${++scenesMade}`, name }
  givenProps.set(scene.key, props)
  return scene
}

export function giveProps(id: SceneId, props: object) {
  givenProps.set(id, { ...givenProps.get(id), ...props })
  tell()
}

export const forgetProps = (id: SceneId) => void givenProps.delete(id)

export function setLayers(next: Scenes) {
  layers = next
  noteChange()
}

/** Changes the scenes of one stack; `shown` is the place of the stack to show. */
export function setStack(place: number, scenes: Scenes, shown?: number) {
  const stacks = getStacks()
  if (!stacks) return
  const routes = stacks.routes.map((stack, index) =>
    index === place ? { ...stack, state: { ...stack.state, index: scenes.length - 1, routes: scenes } } : stack,
  )
  openStacks.set({ ...stacks, index: shown ?? stacks.index, routes })
  noteChange()
}

/** New stacks are drawn. The navigator itself tells of them a little later. */
export function beginScenes({ index, routes }: Stacks) {
  current = routes[index]?.state.routes[0]
}

/** The scenes are about to be built anew: nothing is open until then, but a notice may be read to its end. */
export function forgetScenes() {
  layers = layers.filter(isNotice)
  current = undefined
  previous = undefined
  tell()
}

/** Finds out which scene the user is in now. The navigator calls it for what the user has swiped away. */
export function noteChange() {
  const stacks = getStacks()
  const top = layers.findLast(layer => !goesByItself(layer)) ?? stacks?.routes[stacks.index]?.state.routes.at(-1)
  if (top?.key !== current?.key) {
    previous = current
    current = top
  }
  tell()
}
