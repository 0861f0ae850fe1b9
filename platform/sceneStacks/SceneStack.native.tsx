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

interface SceneStackProps extends Pick<SceneStacksProps, 'scene' | 'barContent'> {
  possible: readonly StackedScene[]
}

export const SceneStack = ({ possible, scene: Scene, barContent }: SceneStackProps) => (
  <Stack.Navigator screenOptions={{ headerShown: false, statusBarStyle: platform === 'ios' ? barContent : undefined }}>
    {possible.map(({ name, entrance = 'side', swipeBack }) => (
      <Stack.Screen
        key={name}
        name={name}
        options={() => ({
          animation: animate(entrance),
          gestureEnabled: swipeBack,
          fullScreenGestureEnabled: false, // in the middle of a page a finger moves sliders, or slips
        })}
      >
        {({ route }) => <Scene id={route.key} name={route.name} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
)
