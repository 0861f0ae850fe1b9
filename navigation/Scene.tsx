import { useEffect } from 'react'
import type { SceneId, SceneKey } from '@/core/router'
import { SceneIdContext } from '@/core/router/scene'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { NoConnection } from '@/ui/NoNetwork'
import { useScreenSize } from '@/ui/useScreenSize'
import { forgetProps, useGivenProps } from './openScenes'
import { sceneTable } from './sceneTable'
import { useScreen } from './screens'

/** Draws one open scene: its screen with what it was opened with. */
export function Scene({ id, name }: { id: SceneId; name: SceneKey }) {
  const props = useGivenProps(id)
  const title = useSceneTitle(name)
  const { Screen, retry } = useScreen(name)

  useEffect(() => () => forgetProps(id), [id])

  return (
    <SceneIdContext.Provider value={id}>
      {Screen && <Screen title={title} {...props} />}
      {retry && <NoConnection reload={retry} />}
    </SceneIdContext.Provider>
  )
}

function useSceneTitle(name: SceneKey) {
  const texts = useTexts()
  const { isSmallScreen } = useScreenSize()
  const { title } = sceneTable[name]
  if (!title) return undefined
  const key = typeof title === 'string' ? title : title[isSmallScreen ? 0 : 1]
  return replaceSpacesWithOne(texts[key])
}
