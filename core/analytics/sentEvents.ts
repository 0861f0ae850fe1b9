import { RELEASE } from '@/core/config/constants'
import { hideSecrets } from './secrets'

export interface SentEvent {
  to: 'usage' | 'app' | 'product' | 'metrics' | 'crash'
  name: string
  properties?: Record<string, unknown>
}

const KEPT = 500

/** What a build for trying reported lately, oldest first. Tests and developers read it, in a browser as `sentEvents`. */
export const sentEvents: SentEvent[] = []

if (!RELEASE) Object.assign(globalThis, { sentEvents })

/** Each report passes here on its way to a service: secrets stay behind, and the log gets its line. */
export function prepareReport<Properties extends Record<string, unknown> | undefined>(
  to: SentEvent['to'],
  name: string,
  properties?: Properties,
) {
  const safe = properties && hideSecrets(properties)
  if (!RELEASE) keep({ to, name, ...(safe && { properties: safe }) })
  return safe
}

function keep(event: SentEvent) {
  sentEvents.push(event)
  if (sentEvents.length > KEPT) sentEvents.shift()
}
