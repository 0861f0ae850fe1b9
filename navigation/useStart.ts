import { useEffect, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent, amplitudeSafeUserProp } from '@/core/analytics/amplitude'
import { APPLICATION_ID } from '@/core/config/constants'
import { hasNewsSince } from '@/core/news/hasNews'
import { checkVersion } from '@/core/news/versions'
import { setLoginInitial } from '@/core/session/loginActions'
import { LOGOUT } from '@/core/store/actionTypes'
import { setNewPage } from '@/core/store/actions'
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
    void keepFirstVersion().catch(() => {}) // a full device has room at one of the next starts
    void findOut().then(setStart)
  }, [])

  return start
}

async function findOut() {
  const isFirst = await isFirstLaunch()
  if (isFirst) store.dispatch({ type: LOGOUT }) // iOS keeps the secrets of an app that was removed
  await knowsNetwork()
  await restoreSession()
  return { isFirstLaunch: isFirst }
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

/** The user hears of what is new since this version. An update without any news ends those of the last one. */
async function keepFirstVersion() {
  const version = await storage.get('VERSION')
  if (version === null) await storage.set('VERSION', appVersion)
  else if (checkVersion(appVersion, version) && !(await hasNewsSince(version))) store.dispatch(setNewPage(0))
}
