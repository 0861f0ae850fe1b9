import type { SceneKey } from '@/core/router'
import type { StoreAction } from '../actionRecords'

export interface RoutesState {
  /** A new random number makes the tab bar draw itself again. */
  tab: number | null
  /** The scene on top. */
  scene: SceneKey | null
}

export type RoutesAction = { type: 'TAB'; tab: number } | { type: 'SCENE'; scene: SceneKey | null }

const initialState: RoutesState = { tab: null, scene: null }

export function routes(state = initialState, action: StoreAction): RoutesState {
  switch (action.type) {
    case 'TAB':
      return { ...state, tab: action.tab }
    case 'SCENE':
      return { ...state, scene: action.scene }
    default:
      return state
  }
}
