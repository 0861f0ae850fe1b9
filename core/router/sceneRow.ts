import type { ComponentType } from 'react'
import type { Entrance } from '@/platform/sceneEntrance/types'
import type { TextKey } from '@/texts/keys'
import type { SceneKey } from '.'

/** The stacks that scenes open in: that of the sign-in, and one a tab. */
export type StackName = 'login' | 'dashboardTab' | 'historyTab' | 'statisticTab' | 'financeTab' | 'settingsTab'

/** How a scene opens and behaves. */
export interface SceneRules {
  /** The stack it opens in; of several, the one that is shown. Without one it lies over everything, like a popup. */
  stack?: StackName | readonly StackName[]
  showsTabBar?: boolean
  /** Given to the screen as `title`, unless its opener passes one. The first of two is for small screens. */
  title?: TextKey | readonly [TextKey, TextKey]
  /** How it comes in; from the side when nothing is said. */
  entrance?: Entrance
  /** False: a swipe from the edge doesn't close it. */
  swipeBack?: boolean
  /** Where the user is sent back to when the device turns out to be offline. */
  resetTo?: SceneKey
  /** A short notice leaves the keyboard and the focus to the scene below. */
  isNotice?: boolean
  /** `screen` fetches another one for some partners. */
  differsByPartner?: boolean
}

export interface SceneRow<Props> extends SceneRules {
  /** Fetches the screen: when it is first needed, or earlier, while the app has nothing to do. */
  screen: (partner: string) => Promise<ComponentType<Props>>
}

/** The scenes of one feature: a row for each key of the record that says what they are opened with. */
export type SceneRows<Scenes> = { readonly [Key in keyof Scenes]: SceneRow<Scenes[Key]> }
