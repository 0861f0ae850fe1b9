import { useEffect } from 'react'
import { amplitudeEvent } from './amplitude'
import { logContentView } from './crashLog'

/**
 * Reports that the user has opened a page: to crash reports by its name, and to the product analytics. A tab that stays
 * drawn is opened anew with each other `visit`.
 */
export function useOpened(page: string, event?: string, visit?: unknown) {
  useEffect(() => {
    logContentView(page)
    if (event) amplitudeEvent(event)
  }, [page, event, visit])
}
