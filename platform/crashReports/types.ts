import type { ComponentType } from 'react'

/** Where crashes and odd failures are reported; silent in an edition without an address or a project of its own. */
export interface CrashReports {
  /** Starts the tracing service. */
  start(address: string): void
  /** A line that travels with the next report. */
  log(line: string): void
  recordError(error: Error): void
  /** A value that travels with every later report. */
  setAttribute(name: string, value: string): void
  /** The user goes to another scene. */
  traceNavigation(name: string, operation: string): void
  /** Lets the tracing service watch the app's root component. */
  wrapRoot<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>
}
