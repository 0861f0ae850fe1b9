import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import type { SceneTabsProps } from './types'

const Tabs = createBottomTabNavigator()

/** How far a finger moves before a touch counts as a swipe, and before the swipe changes the tab. */
const BEGIN = 20
const ENOUGH = 100

export function SceneTabs({ names, component, bar, onSwipe }: SceneTabsProps) {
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
          <Tabs.Screen key={name} name={name} component={component} />
        ))}
      </Tabs.Navigator>
    </View>
  )
}

const styles = StyleSheet.create({ tabs: { flex: 1 } })
