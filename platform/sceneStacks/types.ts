import type { ComponentType, ReactNode } from 'react'
import type { Entrance } from '../sceneEntrance/types'

export interface OpenScene {
  readonly key: string
  readonly name: string
}

/** The open scenes of each tab, the newest last, and the place of the tab that is shown. */
export interface Stacks {
  readonly index: number
  readonly routes: readonly { readonly name: string; readonly state: { readonly routes: readonly OpenScene[] } }[]
}

export interface StackedScene {
  name: string
  entrance?: Entrance
  /** False: a swipe from the edge doesn't close it. */
  swipeBack?: boolean
}

export interface SceneStacksProps {
  /** What is open at first. */
  initial: Stacks
  /** Every scene that can be in a stack. */
  scenesOf: (stack: string) => readonly StackedScene[]
  /** Draws an open scene. */
  scene: ComponentType<{ id: string; name: string }>
  /** Draws the bar under the tabs. */
  bar: (stacks: Stacks) => ReactNode
  background: string
  /** Of clock and battery, on iOS. Android has it from a `StatusBar`. */
  barContent: 'dark' | 'light'
  /** Called when the first scenes are open, and after each change that the system has made itself. */
  onChange: () => void
  /** A finger has swept to the next tab (1) or to the one before (-1). Browsers keep this gesture for themselves. */
  onSwipe: (step: 1 | -1) => void
}

/** Tabs with a stack of scenes in each; the newest scene covers the others. A tab is built when it is first shown. */
export type SceneStacks = ComponentType<SceneStacksProps>

/** What is open in the `SceneStacks` on screen; nothing while there are none. */
export interface OpenStacks {
  get: () => Stacks | undefined
  set: (next: Stacks) => void
}
