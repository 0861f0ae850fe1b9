import type { ComponentType, ReactNode } from 'react'
import type { Entrance } from '../sceneEntrance/types'

export interface StackedScene {
  name: string
  entrance?: Entrance
  /** False: a swipe from the edge doesn't close it. */
  swipeBack?: boolean
}

export interface SceneStackProps {
  /** Every scene that can be in it. */
  scenes: readonly StackedScene[]
  /** Draws an open one. */
  component: (props: { route: { key: string; name: string } }) => ReactNode
}

/** Scenes of which the newest covers the others. React Navigation, around it, knows which are open. */
export type SceneStack = ComponentType<SceneStackProps>
