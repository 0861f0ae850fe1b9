import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native'
import type { ComponentType, PropsWithChildren, ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useEntrance } from '../sceneEntrance'
import type { Entrance } from '../sceneEntrance/types'
import type { SceneStackProps } from './types'

interface ScreenProps {
  name: string
  component: SceneStackProps['component']
  options: { entrance?: Entrance }
}

interface Navigator {
  Navigator: ComponentType<PropsWithChildren>
  Screen: ComponentType<ScreenProps>
}

const Stack: Navigator = createNavigatorFactory(OpenScenes)()

export const SceneStack = ({ scenes, component }: SceneStackProps) => (
  <Stack.Navigator>
    {scenes.map(({ name, entrance }) => (
      <Stack.Screen key={name} name={name} component={component} options={{ entrance }} />
    ))}
  </Stack.Navigator>
)

/** Draws the open scenes one over the other: React Navigation itself would show the newest at once in a browser. */
function OpenScenes({ children }: PropsWithChildren) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { children })
  return render(
    state.routes.map(({ key }, index) => {
      const scene = descriptors[key]
      const { entrance = 'side' }: ScreenProps['options'] = scene?.options ?? {}
      return (
        <Card key={key} entrance={index > 0 ? entrance : 'none'} isCovered={index < state.index}>
          {scene?.render()}
        </Card>
      )
    }),
  )
}

interface CardProps {
  entrance: Entrance
  isCovered: boolean
  children: ReactNode
}

function Card({ entrance, isCovered, children }: CardProps) {
  const entering = useEntrance(entrance)
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.card, entering, isCovered && styles.covered]}>
      {children}
    </Animated.View>
  )
}

/** A covered scene stays in sight until the one above it has come in. */
const covered: object = { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '250ms' }

const styles = StyleSheet.create({ card: { overflow: 'hidden' }, covered })
