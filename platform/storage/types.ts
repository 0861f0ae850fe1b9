/** Texts by key, kept between starts. Fails when the device has no room; Android cannot read back more than 2 MB a key. */
export interface Storage {
  /** The text under the key; null when there is none. */
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  /** The same for what the app can do without: a device that has no room forgets it. */
  remember(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
}
