import { ACCOUNT_ADD_LOGIN, ACCOUNT_EDIT } from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export interface AccountState {
  /** The employee whose card was opened last. */
  login: string | null
  /** Turned over by each saved change, so that lists of employees load again. */
  edit: boolean
}

export type AccountAction =
  { type: typeof ACCOUNT_ADD_LOGIN; login: string | null } | { type: typeof ACCOUNT_EDIT; edit: boolean }

const initialState: AccountState = { login: null, edit: false }

export function account(state = initialState, action: StoreAction): AccountState {
  switch (action.type) {
    case ACCOUNT_ADD_LOGIN:
      return { ...state, login: action.login }
    case ACCOUNT_EDIT:
      return { ...state, edit: action.edit }
    default:
      return state
  }
}
