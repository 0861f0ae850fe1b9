import { useEffect } from 'react'
import { SceneRouter } from '@/core/router'
import { Layers } from '@/navigation/Layers'
import { goBack, sceneNavigator } from '@/navigation/sceneNavigator'
import { onBack } from '@/platform/back'
import { Gallery } from '@/ui/gallery/Gallery'

/** The gallery, with the app's own popups over it. */
export default function GalleryApp() {
  useEffect(() => {
    SceneRouter.connect(sceneNavigator)
    return onBack(goBack)
  }, [])

  return (
    <>
      <Gallery />
      <Layers />
    </>
  )
}
