import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { BaseNavigationContainer, DefaultTheme, LinkingContext, type RouteProp } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import type { SceneKey } from '@/core/router'
import { useTheme } from '@/theme/useTheme'
import { container, forgetScenes, makeScene, noteChange, type Stacks } from './openScenes'
import { Scene } from './Scene'
import type { SceneRules, StackName } from './sceneRow'
import { sceneTable } from './sceneTable'
import { TabBar } from './TabBar'
import type { Tree } from './tree'

type Params = Record<string, undefined>

const Tabs = createBottomTabNavigator<Params>()
const Stack = createNativeStackNavigator<Params>()

/** Addresses of pages don't lead to scenes. */
const noLinking = { options: { enabled: false, prefixes: [] } }

/** The stacks of the sign-in or of the tabs. Give it another key to begin anew at the first scenes. */
export function SceneTree({ tree }: { tree: Tree }) {
  const { colors } = useTheme()
  const [initialState] = useState(() => ({
    index: tree.index,
    routes: tree.stacks.map(({ name, first, props }) => ({ name, state: { routes: [makeScene(first, props)] } })),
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
        <Tabs.Navigator
          screenOptions={{ headerShown: false }}
          tabBar={({ state }) => <TabBar stacks={state as unknown as Stacks} />}
        >
          {tree.stacks.map(({ name }) => (
            <Tabs.Screen key={name} name={name} component={SceneStack} />
          ))}
        </Tabs.Navigator>
      </BaseNavigationContainer>
    </LinkingContext.Provider>
  )
}

function SceneStack({ route }: { route: RouteProp<Params> }) {
  const scenes = Object.entries<SceneRules>(sceneTable).filter(([, row]) =>
    [row.stack].flat().includes(route.name as StackName),
  )
  return (
    <Stack.Navigator>
      {scenes.map(([name, row]) => (
        <Stack.Screen key={name} name={name} component={StackScene} options={optionsOf(row)} />
      ))}
    </Stack.Navigator>
  )
}

const StackScene = ({ route }: { route: RouteProp<Params> }) => <Scene id={route.key} name={route.name as SceneKey} />

const animations = { side: 'default', bottom: 'slide_from_bottom', fade: 'fade', none: 'none' } as const

const optionsOf = ({ entrance = 'side', swipeBack }: SceneRules): NativeStackNavigationOptions => ({
  headerShown: false,
  animation: animations[entrance],
  gestureEnabled: swipeBack,
})
