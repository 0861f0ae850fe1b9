import { useEffect, useEffectEvent } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { useAnswer } from '@/core/loading/useAnswer'
import { useFailedLoad } from '@/core/loading/useFailedLoad'
import { getDomainInfo } from '@/core/requests/settings'
import { useAppSelector } from '@/core/store/store'

const log = { tag: 'Settings', step: 'Settings getDomainInfo' }

/** How much of each kind the company has, counted anew whenever the user comes to the settings: `cameAt` tells when. */
export function useDomainCounters(cameAt: number | undefined) {
  const { data = {}, failure, request, reload } = useAnswer(getDomainInfo())
  const isConnected = useAppSelector(state => state.network.isConnected)

  const enter = useEffectEvent(() => {
    logContentView('Settings')
    amplitudeEvent(ampEvents.SETTINGS)
    void reload() // the first time it joins the question that is on its way
  })
  useEffect(() => enter(), [cameAt])

  // The page serves without its counts, so only an answer that makes no sense is worth an alert.
  useFailedLoad({ data, failure: failure?.reason === 'refused' ? failure : undefined, request, reload }, log)

  return { counts: data, isOffline: failure?.reason === 'offline' && !isConnected, reload: () => void reload() }
}
