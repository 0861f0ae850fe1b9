/** A short tick under the finger; silent where the device has none. */
export type Tick = () => void
