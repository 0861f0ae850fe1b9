import { getCrashlytics, log, recordError, setAttribute } from '@react-native-firebase/crashlytics'
import * as Sentry from '@sentry/react-native'
import { hasFirebase } from '../firebase'
import { quietly } from '../quietly'
import type { CrashReports } from './types'

let tracing = false

const whenSetUp = (work: () => unknown) => quietly(() => hasFirebase() && work())

/** Addresses of uploads and recordings carry tokens. */
const REQUEST_CATEGORIES = ['xhr', 'fetch', 'http']

export const crashReports: CrashReports = {
  start(dsn) {
    if (!dsn) return
    Sentry.init({
      dsn,
      tracesSampleRate: 1,
      tracePropagationTargets: [],
      enableAutoPerformanceTracing: true,
      integrations: [Sentry.reactNativeTracingIntegration({ shouldCreateSpanForRequest: () => false })],
      beforeBreadcrumb: crumb => (REQUEST_CATEGORIES.includes(crumb.category ?? '') ? null : crumb),
    })
    tracing = true
  },
  log: line => whenSetUp(() => log(getCrashlytics(), line)),
  recordError: error => whenSetUp(() => recordError(getCrashlytics(), error)),
  setAttribute: (name, value) => whenSetUp(() => setAttribute(getCrashlytics(), name, value)),
  traceNavigation(name, op) {
    if (tracing) quietly(() => Sentry.startIdleNavigationSpan({ name, op }))
  },
  wrapRoot: root => Sentry.wrap(root),
}
