import { RoutingInstrumentationHelper } from '@/core/analytics/routing'
import type { SceneKey } from '@/core/router'
import { store } from '@/core/store/store'
import { network } from '@/platform/network'
import { isModalScene } from './modalScenes'
import { getCurrent, getPrevious, giveProps, onScenesChange, type OpenScene } from './openScenes'
import { sceneNavigator } from './sceneNavigator'
import { sceneTable } from './sceneTable'
import { isTabRoot } from './tabs'

/** Here the scene below has got its news already. */
const quietReturns: readonly `${SceneKey} > ${SceneKey}`[] = [
  'historyCalendar > history',
  'historyFilter > history',
  'statisticEmployeesCalendar > statistics',
]

/** Does what is due whenever another scene comes to the top. The result ends it. */
export function watchEntries() {
  let last = getCurrent()
  return onScenesChange(() => {
    const scene = getCurrent()
    if (scene === last) return
    last = scene
    if (scene) enter(scene, getPrevious()?.name)
  })
}

function enter(scene: OpenScene, from?: SceneKey) {
  store.dispatch({ type: 'SCENE', scene: scene.name })
  RoutingInstrumentationHelper.getInstance().onRouteWillChange({ name: scene.name, op: 'navigation' })
  onEnter(scene, from)
  const { resetTo } = sceneTable[scene.name]
  if (resetTo) void resetToParentScene(scene, resetTo)
}

/** Tells a tab's first scene that the user has come to it: it loads anew. */
function onEnter({ key, name }: OpenScene, from?: SceneKey) {
  if (!from || !isTabRoot(name) || isModalScene(from) || quietReturns.includes(`${from} > ${name}`)) return
  giveProps(key, { sceneAction: Date.now() })
}

/** Some screens are of no use without a connection. */
async function resetToParentScene(scene: OpenScene, parent: SceneKey) {
  const { isConnected } = await network.check()
  if (isConnected === false && getCurrent() === scene) sceneNavigator.jump(parent, {})
}
