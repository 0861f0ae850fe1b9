import type { SceneId, SceneKey, SceneNavigator } from '@/core/router'
import { platform } from '@/platform/look'
import {
  getCurrent,
  getLayers,
  getPrevious,
  getStacks,
  giveProps,
  goesByItself,
  isOnTop,
  makeScene,
  setLayers,
  setStack,
  type Scenes,
} from './openScenes'
import type { StackName } from '@/core/router/sceneRow'
import { isLayer, isScene, sceneTable } from './sceneTable'

/** The stack that a scene opens in: the shown one if it can, else the first one of the tree that may have it. */
function findStack(name: SceneKey) {
  const stacks = getStacks()
  const allowed = [sceneTable[name].stack ?? []].flat()
  const places = stacks?.routes.flatMap((stack, place) => (allowed.includes(stack.name) ? place : [])) ?? []
  const place = places.find(index => index === stacks?.index) ?? places[0]
  const scenes = place === undefined ? undefined : stacks?.routes[place]?.state.routes
  return { place, scenes: scenes ?? [] }
}

/** Shows the stack of a scene with these scenes in it. What lay over the old ones goes with them. */
function showScenes(name: SceneKey, scenes: Scenes) {
  const { place } = findStack(name)
  if (place === undefined) return
  setStack(place, scenes, place)
  setLayers(getLayers().filter(goesByItself))
}

function add(name: SceneKey, props: object): SceneId {
  const scene = makeScene(name, props)
  if (isLayer(name)) setLayers([...getLayers(), scene])
  else showScenes(name, [...findStack(name).scenes, scene])
  return scene.key
}

/** Comes back to an open scene, which closes those over it. */
function jump(name: SceneKey, props: object): SceneId {
  const scenes = isLayer(name) ? getLayers() : findStack(name).scenes
  const place = scenes.findLastIndex(scene => scene.name === name && !scene.isLeaving)
  const scene = scenes[place]
  if (!scene) return add(name, props)

  giveProps(scene.key, props)
  if (isLayer(name)) setLayers(scenes.filter((layer, index) => index <= place || goesByItself(layer)))
  else showScenes(name, scenes.slice(0, place + 1))
  return scene.key
}

const leave = (id: SceneId) =>
  setLayers(getLayers().map(layer => (layer.key === id ? { ...layer, isLeaving: true } : layer)))

function close(id: SceneId) {
  const layers = getLayers()
  if (layers.some(layer => layer.key === id)) return setLayers(layers.filter(layer => layer.key !== id))

  const stacks = getStacks()?.routes ?? []
  const place = stacks.findIndex(stack => stack.state.routes.slice(1).some(scene => scene.key === id))
  const rest = stacks[place]?.state.routes.filter(scene => scene.key !== id)
  if (rest) setStack(place, rest) // else it is gone already, or the first of its stack
}

/** Brings a tab to the front. The one that is there already begins anew, and so do the settings every time. */
export function showTab(name: StackName) {
  const stacks = getStacks()
  const place = stacks?.routes.findIndex(stack => stack.name === name) ?? -1
  const scenes = stacks?.routes[place]?.state.routes
  if (!scenes) return
  const isAnew = name === 'settingsTab' || place === stacks.index
  setStack(place, isAnew ? scenes.slice(0, 1) : scenes, place)
}

/** Only from the first scene of a tab: deeper in, the same movement means back. */
export function showNeighbour(step: 1 | -1) {
  const stacks = getStacks()
  const neighbour = stacks?.routes[stacks.index + step]
  if (neighbour && stacks.routes[stacks.index]?.state.routes.length === 1) showTab(neighbour.name)
}

/**
 * The way back of the device or browser closes what is on top. From the first scene of a stack it leads nowhere:
 * a slip of the finger must not end the app. Only a browser leaves its page.
 */
export function goBack(): boolean {
  const stacks = getStacks()
  const current = getCurrent()
  const isFirst = stacks?.routes[stacks.index]?.state.routes[0]?.key === current?.key
  if (!current || isFirst) return platform !== 'web'
  close(current.key)
  return true
}

export const sceneNavigator: SceneNavigator = {
  has: isScene,
  get currentScene() {
    return getCurrent()?.name
  },
  get previousScene() {
    return getPrevious()?.name
  },
  isOnTop,
  // The first scene of a stack is open already, and there is never a second one.
  open: (name, props) => (findStack(name).scenes[0]?.name === name ? jump(name, props) : add(name, props)),
  leave,
  close,
  jump,
  reset: (name, props) => showScenes(name, [makeScene(name, props)]),
  pop() {
    const current = getCurrent()
    if (current) close(current.key)
  },
  refresh(props) {
    const current = getCurrent()
    if (current) giveProps(current.key, props)
  },
}
