import { NETWORK_CHANGE } from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export interface NetworkState {
  isConnected: boolean
}

export type NetworkAction = { type: typeof NETWORK_CHANGE; isConnected: boolean }

const initialState: NetworkState = { isConnected: true }

export function network(state = initialState, action: StoreAction): NetworkState {
  if (action.type !== NETWORK_CHANGE || action.isConnected === state.isConnected) return state
  return { isConnected: action.isConnected }
}
