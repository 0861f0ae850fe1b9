export type Properties = Record<string, unknown>

/** Usage events for the partner. Silent until started, and without a key for ever. */
export interface UsageAnalytics {
  start(key: string): void
  event(name: string, properties?: Properties): void
  setProfileId(id: string): void
  setProfile(properties: Properties): void
}

/** Usage events for the maker; silent in an edition without a project of its own. */
export interface AppAnalytics {
  start(): void
  event(name: string, properties?: Properties): void
  screen(name: string): void
  setUserId(id: string): void
  setUserProperty(name: string, value: string): void
}

/** What to do with properties of the user: overwrite, keep the first value, or add up. */
export type UserPropertyChange = 'set' | 'setOnce' | 'add'

/** Events that tell how the product is used. Silent until started, and without a key for ever. */
export interface ProductAnalytics {
  start(key: string): void
  event(name: string, properties: Properties): void
  setUserId(id: string): void
  changeUser(change: UserPropertyChange, properties: Properties): void
  /** A new id after some minutes away. */
  getSessionId(): Promise<string>
}
