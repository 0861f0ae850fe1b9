import { useEffect, useEffectEvent } from 'react'
import { offerRetry } from '@/core/loading/offerRetry'
import { useLoad } from '@/core/loading/useLoad'
import { useReconnect } from '@/core/loading/useReconnect'
import { useReturn } from '@/core/loading/useReturn'
import { useToday } from '@/core/loading/useToday'
import { SceneRouter } from '@/core/router'
import { isTappedNow } from '@/core/router/isTappedNow'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { companyNow, startOfDay } from '@/core/utils/dates'
import { appState } from '@/platform/appState'
import { loadCallsOfToday, takeFirstLoad, type CallsOfToday } from './callsOfToday'

const OLD_MS = 60_000

const isOfDay = (day: number, { loadedAt }: CallsOfToday) => startOfDay(loadedAt).getTime() === day

/**
 * Today's figures. They load anew on another day, and where there are none yet whenever the user comes to the tab.
 * Old ones are renewed without a word when he comes back.
 */
export function useCallsOfToday(entered: number | undefined) {
  const { id } = useScene()
  const session = useAppSelector(state => state.login.ws)
  const tzo = useAppSelector(state => state.login.tzo)
  const day = useToday()
  const calls = useLoad<CallsOfToday>(
    async (ask, latest) =>
      (await takeFirstLoad(session)) ?? loadCallsOfToday(ask, tzo, latest && isOfDay(day, latest) ? latest : undefined),
    String(day),
  )
  const { data, failure, reload, renew } = calls
  const isRefused = failure?.reason === 'refused'

  useReconnect(() => (failure ? reload() : renewOld()))

  function renewOld() {
    const isSeen = appState.current === 'active' && SceneRouter.currentScene === 'dashboard'
    const isOld = data?.hasHistory && companyNow().getTime() - data.loadedAt.getTime() > OLD_MS
    if (isSeen && isOld && !failure) renew()
  }
  useReturn('dashboard', renewOld)
  const lookAtApp = useEffectEvent(renewOld)
  useEffect(() => appState.subscribe(() => lookAtApp()), [])

  const lookAgain = useEffectEvent(() => {
    const isEmpty = isRefused || (!failure && data?.hasHistory === false)
    if (isEmpty || (failure?.reason === 'offline' && entered && isTappedNow(entered))) reload()
  })
  useEffect(() => lookAgain(), [entered])

  const isStanding = useEffectEvent(() => isRefused)
  const tell = useEffectEvent(async () => {
    if (failure && (await offerRetry(failure, { request: 'historyexists', scene: id, isStanding }))) reload()
  })
  useEffect(() => {
    if (isRefused) void tell()
  }, [isRefused])

  return calls
}
