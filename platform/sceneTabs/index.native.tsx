import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { SceneTabsProps } from './types'

const Tabs = createBottomTabNavigator()

export const SceneTabs = ({ names, component, bar }: SceneTabsProps) => (
  <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={({ state }) => bar(state)}>
    {names.map(name => (
      <Tabs.Screen key={name} name={name} component={component} />
    ))}
  </Tabs.Navigator>
)
