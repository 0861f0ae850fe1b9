import { useEffect, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent, amplitudeSafeUserProp } from '@/core/analytics/amplitude'
import { APPLICATION_ID } from '@/core/config/constants'
import { hasNewsSince } from '@/core/news/hasNews'
import { checkVersion } from '@/core/news/versions'
import { setNewPage } from '@/core/store/actions'
import { LOGOUT } from '@/core/store/actionTypes'
import { setLoginInitial } from '@/core/store/loginActions'
import { store } from '@/core/store/store'
import { appVersion } from '@/platform/device'
import { network } from '@/platform/network'
import { storage } from '@/platform/storage'
import { restoreSession } from './restoreSession'

interface Start {
  /** The app runs for the first time. */
  isFirstLaunch: boolean
}

let start: Promise<Start> | undefined

/** Signs in with what was saved, once. It begins before the first drawing: the exchange answers meanwhile. */
export const beginStart = () => (start ??= findOut())

/** What the start has found out, once it is over. */
export function useStart() {
  const [found, setFound] = useState<Start>()

  useEffect(() => {
    void beginStart().then(setFound)
    return () => {
      start = undefined // it begins anew after a crash of the screens
    }
  }, [])

  return found
}

async function findOut(): Promise<Start> {
  if (store.getState().login.account) store.dispatch(setLoginInitial()) // of the screens that have crashed
  void keepFirstVersion().catch(() => {}) // a full device has room at one of the next starts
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
