import { EnteringView } from '@/platform/sceneEntrance'
import { useLayers, type OpenScene } from './openScenes'
import { Scene } from './Scene'
import { sceneTable } from './sceneTable'

/** The popups, sheets, notices and pages that lie over the stacks. */
export const Layers = () => useLayers().map(scene => <Layer key={scene.key} scene={scene} />)

/** A popup draws its own entrance; pages have one in the table. */
const Layer = ({ scene: { key, name, isLeaving } }: { scene: OpenScene }) => (
  // On its way out a popup keeps all touches: a second tap must not press what comes to light.
  <EnteringView entrance={sceneTable[name].entrance ?? 'none'} pointerEvents={isLeaving ? 'box-only' : 'box-none'}>
    <Scene id={key} name={name} />
  </EnteringView>
)
