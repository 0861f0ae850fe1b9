import { requestTimeout } from '@/core/config/constants'
import { appState } from '@/platform/appState'
import { lacksInternet } from './lacksInternet'

/**
 * Calls back once the app has been in front for that long, 25 s unless told otherwise; the result ends it.
 * A phone call that comes in while something loads must not end in "The server doesn't answer".
 */
export function startGuard(onExpire: () => void, ms = requestTimeout): () => void {
  let left = ms
  let startedAt = 0
  let timer: ReturnType<typeof setTimeout> | undefined

  function run() {
    if (timer) return
    startedAt = Date.now()
    timer = setTimeout(() => {
      end()
      onExpire()
    }, left)
  }

  function pause() {
    if (!timer) return
    clearTimeout(timer)
    timer = undefined
    left = Math.max(0, left - Math.max(0, Date.now() - startedAt)) // the clock may have been set back
  }

  function end() {
    clearTimeout(timer)
    stopWatching()
  }

  const stopWatching = appState.subscribe(state => (state === 'active' ? run() : pause()))
  if (appState.current === 'active') run()
  return end
}

/** By then the exchange has been reached, if there is an internet at all. */
const REACHED_MS = 5_000

/**
 * Tells once that the exchange says nothing: after 25 s, or after 5 s where the system finds no internet. It may be
 * wrong, so that doesn't count for somebody who knows that the exchange has been reached. The result ends it.
 */
export function watchSilence(tell: (reason: 'offline' | 'timeout') => void, isReached = () => false): () => void {
  let isWatching = true
  const tellOnce = (reason: 'offline' | 'timeout') => {
    if (isWatching) tell(reason)
    end()
  }
  const tellOffline = async () => {
    if (!isReached() && (await lacksInternet())) tellOnce('offline')
  }
  const stops = [startGuard(() => tellOnce('timeout')), startGuard(() => void tellOffline(), REACHED_MS)]
  const end = () => {
    isWatching = false
    stops.forEach(stop => stop())
  }
  return end
}
