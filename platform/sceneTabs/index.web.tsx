import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native'
import { useState, type ComponentType, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SceneTabsProps } from './types'

interface Navigator {
  Navigator: ComponentType<PropsWithChildren<Pick<SceneTabsProps, 'bar'>>>
  Screen: ComponentType<{ name: string; component: SceneTabsProps['component'] }>
}

const Tabs: Navigator = createNavigatorFactory(VisitedTabs)()

export const SceneTabs = ({ names, component, bar }: SceneTabsProps) => (
  <Tabs.Navigator bar={bar}>
    {names.map(name => (
      <Tabs.Screen key={name} name={name} component={component} />
    ))}
  </Tabs.Navigator>
)

/** React Navigation's own tabs would bring a tenth of the app's script along, for a bar that we don't draw. */
function VisitedTabs({ children, bar }: PropsWithChildren<Pick<SceneTabsProps, 'bar'>>) {
  const { state, descriptors, render } = useNavigationBuilder(TabRouter, { children })
  const shown = state.routes[state.index]?.key ?? ''
  const [visited, setVisited] = useState([shown])
  if (!visited.includes(shown)) setVisited([...visited, shown])

  return render(
    <>
      <View style={styles.tabs}>
        {visited.map(key => (
          <View key={key} style={key === shown ? StyleSheet.absoluteFill : styles.hidden}>
            {descriptors[key]?.render()}
          </View>
        ))}
      </View>
      {bar(state)}
    </>,
  )
}

/** A hidden tab keeps its size: its lists would take rows without a height for the end of their content. */
const hidden: object = { ...StyleSheet.absoluteFill, visibility: 'hidden' }

const styles = StyleSheet.create({ tabs: { flex: 1 }, hidden })
