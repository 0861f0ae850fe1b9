import { crashReports } from '@/platform/crashReports'

const instance = {
  /** Tells the crash-reporting service that the user goes to another scene. */
  onRouteWillChange: ({ name, op }: { name: string; op: string }) => crashReports.traceNavigation(name, op),
}

export const RoutingInstrumentationHelper = { getInstance: () => instance }
