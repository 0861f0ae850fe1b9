import { BaseNavigationContainer, DefaultTheme, LinkingContext } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { SceneStack } from '@/platform/sceneStack'
import { SceneTabs } from '@/platform/sceneTabs'
import { useTheme } from '@/theme/useTheme'
import { container, forgetScenes, makeScene, noteChange, type Stacks } from './openScenes'
import { Scene } from './Scene'
import { showNeighbour } from './sceneNavigator'
import type { SceneRules } from './sceneRow'
import { isScene, sceneTable } from './sceneTable'
import { TabBar } from './TabBar'
import type { Tree } from './tree'

/** Addresses of pages don't lead to scenes. */
const noLinking = { options: { enabled: false, prefixes: [] } }

/** The stacks of the sign-in or of the tabs. Give it another key to begin anew at the first scenes. */
export function SceneTree({ tree }: { tree: Tree }) {
  const { colors } = useTheme()
  const [initialState] = useState(() => ({
    index: tree.index,
    routes: tree.stacks.map(({ name, first, props }) => ({
      key: name,
      name,
      state: { routes: [makeScene(first, props)] },
    })),
  }))

  useEffect(() => forgetScenes, [])

  return (
    <LinkingContext.Provider value={noLinking}>
      {/* Not the usual container: that one would answer the back key before the popups do. */}
      <BaseNavigationContainer
        ref={container}
        initialState={initialState}
        theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.BACKGROUND } }}
        onReady={noteChange}
        onStateChange={noteChange}
      >
        <SceneTabs
          names={tree.stacks.map(({ name }) => name)}
          component={StackOfTab}
          bar={state => <TabBar stacks={state as Stacks} />}
          onSwipe={showNeighbour}
        />
      </BaseNavigationContainer>
    </LinkingContext.Provider>
  )
}

const StackOfTab = ({ route }: RouteProps) => <SceneStack scenes={scenesOf(route.name)} component={SceneOfStack} />

const SceneOfStack = ({ route }: RouteProps) => isScene(route.name) && <Scene id={route.key} name={route.name} />

interface RouteProps {
  route: { key: string; name: string }
}

const scenesOf = (stack: string) =>
  Object.entries<SceneRules>(sceneTable)
    .filter(([, { stack: stacks }]) => [stacks].flat().some(name => name === stack))
    .map(([name, { entrance, swipeBack }]) => ({ name, entrance, swipeBack }))
