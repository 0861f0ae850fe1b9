import type { ComponentType, ReactNode } from 'react'

export interface SceneTabsProps {
  names: readonly string[]
  /** Draws the content of one tab. */
  component: (props: { route: { key: string; name: string } }) => ReactNode
  /** Draws the bar under them from React Navigation's state of all tabs. */
  bar: (state: object) => ReactNode
  /** A finger has swept to the next tab (1) or to the one before (-1). Browsers keep this gesture for themselves. */
  onSwipe: (step: 1 | -1) => void
}

/** Tabs of which one is shown. Each is built when the user first comes to it, and stays alive from then on. */
export type SceneTabs = ComponentType<SceneTabsProps>
