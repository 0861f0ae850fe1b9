import { requestTimeout } from '@/core/config/constants'
import { appState } from '@/platform/appState'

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
