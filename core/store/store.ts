import { configureStore, type ThunkAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { followPartner } from '@/core/config/partner'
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

export const store = configureStore({
  reducer: rootReducer,
  // The state holds the live session, which the development checks would take apart at each change.
  middleware: getDefaults => getDefaults({ serializableCheck: false, immutableCheck: false }),
  devTools: false,
})

export type AppDispatch = typeof store.dispatch

followPartner(() => store.getState().settings.partner)

/** Reads what was saved, then saves each change. */
export const persistor = persistStore(store)

export const useAppSelector = useSelector.withTypes<RootState>()
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
