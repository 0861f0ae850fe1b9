import { Animated, StyleSheet } from 'react-native'
import { useEntrance } from '@/platform/sceneEntrance'
import { useLayers, type OpenScene } from './openScenes'
import { Scene } from './Scene'
import { sceneTable } from './sceneTable'

/** The popups, sheets, notices and pages that lie over the stacks. */
export const Layers = () => useLayers().map(scene => <Layer key={scene.key} scene={scene} />)

/** A popup draws its own entrance; pages have one in the table. */
function Layer({ scene: { key, name, isLeaving } }: { scene: OpenScene }) {
  const entering = useEntrance(sceneTable[name].entrance ?? 'none')
  return (
    // On its way out a popup keeps all touches: a second tap must not press what comes to light.
    <Animated.View pointerEvents={isLeaving ? 'box-only' : 'box-none'} style={[StyleSheet.absoluteFill, entering]}>
      <Scene id={key} name={name} />
    </Animated.View>
  )
}
