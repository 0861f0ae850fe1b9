import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useState, type ReactElement, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import type { SceneStacksProps } from './types'

const Tabs = createBottomTabNavigator()

/** How far a finger moves before a touch counts as a swipe, and before the swipe changes the tab. */
const BEGIN = 20
const ENOUGH = 100

interface SceneTabsProps extends Pick<SceneStacksProps, 'onSwipe'> {
  names: readonly string[]
  /** Draws the content of one tab. */
  tab: (name: string) => ReactElement
  bar: (state: object) => ReactNode
}

export function SceneTabs({ names, tab, bar, onSwipe }: SceneTabsProps) {
  const [swipe] = useState(() =>
    PanResponder.create({
      // Whatever scrolls sideways by itself takes the finger first.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > BEGIN && Math.abs(dx) > 3 * Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        if (Math.abs(dx) > ENOUGH) onSwipe(dx < 0 ? 1 : -1)
      },
    }),
  )

  return (
    <View {...swipe.panHandlers} style={styles.tabs}>
      <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={({ state }) => bar(state)}>
        {names.map(name => (
          <Tabs.Screen key={name} name={name}>
            {() => tab(name)}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </View>
  )
}

const styles = StyleSheet.create({ tabs: { flex: 1 } })
