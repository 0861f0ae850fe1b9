import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { platform } from '../look'
import { wantsLessMotion } from '../motion'
import type { Entrance } from '../sceneEntrance/types'
import type { SceneStacksProps, StackedScene } from './types'

const Stack = createNativeStackNavigator()

const animations = { side: 'default', bottom: 'slide_from_bottom', fade: 'fade', none: 'none' } as const

/** iOS itself knows how a page comes in for those who want less motion. */
const animate = (entrance: Entrance) =>
  platform === 'android' && wantsLessMotion() ? animations.none : animations[entrance]

interface SceneStackProps {
  possible: readonly StackedScene[]
  scene: SceneStacksProps['scene']
}

export const SceneStack = ({ possible, scene: Scene }: SceneStackProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {possible.map(({ name, entrance = 'side', swipeBack }) => (
      <Stack.Screen
        key={name}
        name={name}
        options={() => ({ animation: animate(entrance), gestureEnabled: swipeBack })}
      >
        {({ route }) => <Scene id={route.key} name={route.name} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
)
