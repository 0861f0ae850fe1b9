import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { SceneRouter } from '@/core/router'
import { onBack } from '@/platform/back'
import { clipped } from '@/platform/styles'
import { Layers } from './Layers'
import { watchEntries } from './sceneEntries'
import { goBack, sceneNavigator } from './sceneNavigator'
import { SceneTree } from './SceneTree'
import { fetchFirstScreens, fetchOtherScreens } from './screens'
import { useAudience } from './useAudience'
import { useSignedIn } from './useSignedIn'
import { useStart } from './useStart'
import { useTree } from './useTree'

/** Draws the scenes: those of the sign-in, or the tabs of a signed-in user. Nothing until the start is over. */
export function RouterComponent() {
  const start = useStart()
  const audience = useAudience()
  const tree = useTree(start?.isFirstLaunch, audience)
  const isDrawn = !!tree

  useSignedIn(!!tree?.keys.isLoggedIn)

  useEffect(fetchFirstScreens, [])
  useEffect(() => {
    SceneRouter.connect(sceneNavigator)
    const ends = [onBack(goBack), watchEntries()]
    return () => ends.forEach(end => end())
  }, [])

  useEffect(() => {
    if (isDrawn) void fetchOtherScreens()
  }, [isDrawn])

  if (!tree) return null
  return (
    <View style={styles.app}>
      <SceneTree key={Object.values(tree.keys).join()} tree={tree} />
      <Layers />
    </View>
  )
}

const styles = StyleSheet.create({ app: { flex: 1, ...clipped } })
