/*
 * Shows the no-network page and reports it once on mount, then again for every retry before the
 * given reload runs.
 */
import { useEffect } from 'react'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { ampEvents } from '@/core/analytics/ampEvents'
import { NoNetwork } from '@/ui/NoNetwork'

const report = { screen: 'settings', type: ampErrorTypes.NO_INTERNET, request: 'domaininfo' }

/** Takes the place of the settings while the device is offline. */
export function OfflineSettings({ reload }: { reload: () => void }) {
  // `void` drops the call's result, as an effect may return nothing but a cleanup function.
  useEffect(() => void amplitudeCountedEvent(ampEvents.ERROR_SCREEN, report), [])

  function tryAgain() {
    void amplitudeCountedEvent(ampEvents.ERROR_SCREEN_REPEAT, report)
    reload()
  }
  return <NoNetwork reload={tryAgain} />
}
