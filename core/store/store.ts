import { useDispatch, useSelector } from 'react-redux'
import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk'
import { followPlace } from '@/core/analytics/events'
import { followPartner } from '@/core/config/partner'
import { SceneRouter } from '@/core/router'
import { changeLocaleMoment } from '@/core/utils/dates'
import { network } from '@/platform/network'
import { getDefaultLanguageCode } from '@/texts/languages'
import type { StoreAction } from './actionRecords'
import { NETWORK_CHANGE } from './actionTypes'
import { endLeftSessions } from './endLeftSessions'
import { persistStore } from './persistence'
import { rootReducer, type RootState } from './rootReducer'

export type { RootState }

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>

/** An action that does its work first and dispatches records when it is done. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>

// The filters start with "this week", whose first day depends on the language.
changeLocaleMoment(getDefaultLanguageCode())

export const store = createStore(rootReducer, undefined, applyMiddleware<AppDispatch>(thunk))

followPartner(() => store.getState().settings.partner)
followPlace(() => ({ page: SceneRouter.currentScene, account: store.getState().login.account || undefined }))

// A connection that the device is still finding out about counts as one.
network.subscribe(({ isConnected }) => store.dispatch({ type: NETWORK_CHANGE, isConnected: isConnected !== false }))

endLeftSessions(store)

/** Reads what was saved, then saves each change. */
export const persistor = persistStore(store)

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
