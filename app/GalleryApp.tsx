import { useEffect } from 'react'
import { View } from 'react-native'
import { SceneRouter } from '@/core/router'
import { Layers } from '@/navigation/Layers'
import { useLayers } from '@/navigation/openScenes'
import { goBack, sceneNavigator } from '@/navigation/sceneNavigator'
import { onBack } from '@/platform/back'
import { useSceneFocus } from '@/platform/sceneFocus'
import { Gallery } from '@/ui/gallery/Gallery'

/** The gallery, with the app's own popups over it. */
export default function GalleryApp() {
  useEffect(() => {
    SceneRouter.connect(sceneNavigator)
    return onBack(goBack)
  }, [])

  return (
    <>
      <Base />
      <Layers />
    </>
  )
}

function Base() {
  const focus = useSceneFocus(useLayers().length === 0)
  return (
    <View {...focus} style={[focus.style, { flex: 1 }]}>
      <Gallery />
    </View>
  )
}
