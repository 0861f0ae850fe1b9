import { useEffect, useEffectEvent } from 'react'
import { useScene } from '@/core/router/scene'
import { offerRetry } from '@/core/session/offerRetry'
import { useLoad } from '@/core/session/useLoad'
import { useReconnect } from '@/core/session/useReconnect'
import { useToday } from '@/core/session/useToday'
import { useAppSelector } from '@/core/store/store'
import { isTappedNow } from '@/core/utils/screens'
import { loadCallsOfToday } from './callsOfToday'

/** Today's figures. They load anew on another day, and where there are none yet whenever the user comes to the tab. */
export function useCallsOfToday(entered: number | undefined) {
  const { id } = useScene()
  const tzo = useAppSelector(state => state.login.tzo)
  const day = useToday()
  const calls = useLoad(ask => loadCallsOfToday(ask, tzo), String(day))
  const { data, failure, reload } = calls
  const isRefused = failure?.reason === 'refused'

  useReconnect(() => failure && reload())

  const lookAgain = useEffectEvent(() => {
    const isEmpty = isRefused || (!failure && data?.hasHistory === false)
    if (isEmpty || (failure?.reason === 'offline' && entered && isTappedNow(entered))) reload()
  })
  useEffect(() => lookAgain(), [entered])

  const tell = useEffectEvent(async () => {
    if (failure && (await offerRetry(failure, { request: 'historyexists', scene: id }))) reload()
  })
  useEffect(() => {
    if (isRefused) void tell()
  }, [isRefused])

  return calls
}
