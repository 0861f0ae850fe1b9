import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { SceneStacksProps, StackedScene } from './types'

const Stack = createNativeStackNavigator()

const animations = { side: 'default', bottom: 'slide_from_bottom', fade: 'fade', none: 'none' } as const

interface SceneStackProps {
  possible: readonly StackedScene[]
  scene: SceneStacksProps['scene']
}

export const SceneStack = ({ possible, scene: Scene }: SceneStackProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {possible.map(({ name, entrance = 'side', swipeBack }) => (
      <Stack.Screen key={name} name={name} options={{ animation: animations[entrance], gestureEnabled: swipeBack }}>
        {({ route }) => <Scene id={route.key} name={route.name} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
)
