import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { SceneStackProps } from './types'

const Stack = createNativeStackNavigator()

const animations = { side: 'default', bottom: 'slide_from_bottom', fade: 'fade', none: 'none' } as const

export const SceneStack = ({ scenes, component }: SceneStackProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {scenes.map(({ name, entrance = 'side', swipeBack }) => (
      <Stack.Screen
        key={name}
        name={name}
        component={component}
        options={{ animation: animations[entrance], gestureEnabled: swipeBack }}
      />
    ))}
  </Stack.Navigator>
)
