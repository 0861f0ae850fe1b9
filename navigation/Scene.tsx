import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SceneId, SceneKey } from '@/core/router'
import { SceneIdContext } from '@/core/router/scene'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useSceneFocus } from '@/platform/sceneFocus'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ErrorBoundary } from '@/ui/ErrorBoundary'
import { FailureView } from '@/ui/pages/FailureView'
import { useScreenSize } from '@/ui/useScreenSize'
import { FailedScene } from './FailedScene'
import { forgetProps, useGivenProps, useIsOnTop } from './openScenes'
import { sceneTable } from './sceneTable'
import { useScreen } from './screens'

/** Draws one open scene: its screen with what it was opened with. */
export function Scene({ id, name }: { id: SceneId; name: SceneKey }) {
  const props = useGivenProps(id)
  const title = useSceneTitle(name)
  const { Screen, retry } = useScreen(name)

  const { colors, TabBar } = useTheme()
  const { bottomInset } = useScreenSize()
  const { stack, entrance, isNotice, showsTabBar } = sceneTable[name]
  const page = (stack || entrance || retry) && { backgroundColor: colors.BACKGROUND }
  // A border is there, in the page's colour, while a scene without the tab bar comes in.
  const aboveTabs = { borderBottomWidth: TabBar.height + bottomInset, borderBottomColor: colors.BACKGROUND }
  const focus = useSceneFocus(useIsOnTop(id))
  // It is not drawn anew whenever a popup comes and goes over it.
  const screen = useMemo(() => Screen && <Screen title={title} {...props} />, [Screen, title, props])

  useEffect(() => () => forgetProps(id), [id])

  return (
    <SceneIdContext.Provider value={id}>
      <View
        {...(isNotice ? undefined : focus)}
        pointerEvents="box-none"
        style={[focus.style, styles.scene, page, showsTabBar && aboveTabs]}
      >
        <ErrorBoundary failed={retryScreen => <FailedScene id={id} name={name} title={title} onRetry={retryScreen} />}>
          {screen}
        </ErrorBoundary>
        {retry && <FailureView failure="timeout" onRetry={retry} />}
      </View>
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

const styles = StyleSheet.create({ scene: { flex: 1 } })
