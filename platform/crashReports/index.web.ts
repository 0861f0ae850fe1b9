import type { CrashReports } from './types'

const silent = () => {}

export const crashReports: CrashReports = {
  start: silent,
  log: silent,
  recordError: silent,
  setAttribute: silent,
  traceNavigation: silent,
  wrapRoot: root => root,
}
