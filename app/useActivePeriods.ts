import { useEffect } from 'react'
import { AMPLITUDE_MIN_LOGIN_SECONDS } from '@/core/config/constants'
import { addDateActivityFlagActions, addDateActivityItemsAction } from '@/core/store/actions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { appState } from '@/platform/appState'

/** Counts each time in front that lasts a while. Leaving the front clears the flag, and with it the timer. */
export function useActivePeriods() {
  const dispatch = useAppDispatch()
  const isCounting = useAppSelector(
    ({ sessionSettings }) => !!sessionSettings.startAppDate && !!sessionSettings.isDateActivity,
  )

  useEffect(() => {
    if (!isCounting) return
    const timer = setTimeout(() => {
      if (appState.current !== 'active') return
      dispatch(addDateActivityItemsAction())
      dispatch(addDateActivityFlagActions(false))
    }, AMPLITUDE_MIN_LOGIN_SECONDS * 1000)
    return () => clearTimeout(timer)
  }, [isCounting, dispatch])
}
