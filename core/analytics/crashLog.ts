import { appAnalytics, usageAnalytics } from '@/platform/analyticsServices'
import { crashReports } from '@/platform/crashReports'
import { hideSecretsInText, toSafeJson } from './secrets'
import { prepareReport } from './sentEvents'

/** Reports a failure that the user can live with. The tag names the screen or service it happened in. */
export function crashLog(tag: string | undefined, data?: unknown) {
  const message = `@@@ ${(tag ?? '').toUpperCase()} error = ${toSafeJson(data)}`
  prepareReport('crash', message)
  crashReports.recordError(new Error(message))
}

/** Adds a line to what the next crash report tells. */
export function crashlyticsLogMessage(text: string) {
  crashReports.log(hideSecretsInText(text))
}

/** Adds a line for a text, one for each element of a list, and one for each field of a record. */
export function crashlyticsLog(value: unknown) {
  for (const line of toLines(value)) crashlyticsLogMessage(line)
}

function toLines(value: unknown): string[] {
  if (typeof value === 'string') return [value]
  if (Array.isArray(value)) return value.map(element => (typeof element === 'string' ? element : toSafeJson(element)))
  if (value && typeof value === 'object') {
    return Object.entries(value).map(([field, content]) => `${field}: ${toSafeJson(content)}`)
  }
  return [toSafeJson(value)]
}

/** What the user did last; it travels with every later crash report. */
export function setLastAction(action: string) {
  crashReports.setAttribute('last_UI_action', hideSecretsInText(action))
}

export function analyticsLogScreen(screen: string) {
  appAnalytics.screen(screen)
}

export function analyticsLogEvent(name = '') {
  const known = name.replace(' ', '_') // the reports have known the names with one blank replaced from the start
  prepareReport('app', known)
  appAnalytics.event(known)
}

/** Reports that a screen has opened. */
export function logContentView(screen: string, action = '', attributes: Record<string, unknown> = {}) {
  const name = `screen_${screen}`
  usageAnalytics.event(name, prepareReport('usage', name, attributes))
  analyticsLogScreen(screen)
  analyticsLogEvent(name)
  crashlyticsLogMessage(screen)
  if (action) setLastAction(`${screen} ${action}`)
}
