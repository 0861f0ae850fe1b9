import { amplitudeEvent } from './amplitude'
import { analyticsEvent } from './events'

/** Reports one thing that the user has done to both kinds of statistics: usage and product. */
export function report(usage: string, product: string, parameters?: Record<string, unknown>) {
  analyticsEvent(usage, parameters)
  amplitudeEvent(product, parameters)
}
