import { useDispatch, useSelector } from 'react-redux'
import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk'
import { followPartner } from '@/core/config/partner'
import { endLeftSessions } from '@/core/session/endLeftSessions'
import { changeLocaleMoment } from '@/core/utils/dates'
import { getDefaultLanguageCode } from '@/texts/languages'
import type { StoreAction } from './actionRecords'
import { persistStore } from './persistence'
import { rootReducer, type RootState } from './rootReducer'

export type { RootState }

/** An action that does its work first and dispatches records when it is done. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>

// The filters start with "this week", whose first day depends on the language.
changeLocaleMoment(getDefaultLanguageCode())

type Dispatches = { dispatch: ThunkDispatch<RootState, undefined, StoreAction> }

export const store = createStore(rootReducer, undefined, applyMiddleware<Dispatches['dispatch']>(thunk))

export type AppDispatch = typeof store.dispatch

followPartner(() => store.getState().settings.partner)
endLeftSessions(store)

/** Reads what was saved, then saves each change. */
export const persistor = persistStore(store)

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
