import { useEffect, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent, amplitudeSafeUserProp } from '@/core/analytics/amplitude'
import { APPLICATION_ID } from '@/core/config/constants'
import { setLoginInitial } from '@/core/session/loginActions'
import { store } from '@/core/store/store'
import { appVersion } from '@/platform/device'
import { network } from '@/platform/network'
import { storage } from '@/platform/storage'
import { restoreSession } from './restoreSession'

/** What the start has found out, once it is over: whether the app runs for the first time. */
export function useStart() {
  const [start, setStart] = useState<{ isFirstLaunch: boolean }>()

  useEffect(() => {
    if (store.getState().login.account) store.dispatch(setLoginInitial()) // drawn anew after a crash of the screens
    void keepFirstVersion()
    void Promise.all([isFirstLaunch(), knowsNetwork().then(restoreSession)]).then(([isFirst]) =>
      setStart({ isFirstLaunch: isFirst }),
    )
  }, [])

  return start
}

/** Settles with the first report that knows whether there is a connection; "none" is an answer too. */
function knowsNetwork() {
  let stop: (() => void) | undefined
  return new Promise<void>(resolve => {
    stop = network.subscribe(({ isConnected }) => isConnected !== null && resolve())
  }).finally(() => stop?.())
}

async function isFirstLaunch() {
  const launched = await storage.get('ALREADY_LAUNCHED').catch(() => 'unknown')
  if (launched !== null) return false
  amplitudeSafeUserProp('[Account] First open', new Date().toISOString().slice(0, 10))
  amplitudeEvent(ampEvents.LAUNCH_FIRST, {}, { '[Account] Logged in': 'no', '[Account] App': APPLICATION_ID })
  return true
}

/** The news of later versions are told from here on. */
async function keepFirstVersion() {
  if ((await storage.get('VERSION')) === null) await storage.set('VERSION', appVersion)
}
