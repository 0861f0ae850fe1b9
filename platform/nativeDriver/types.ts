/** Whether the system itself can move things, without asking the app at each frame. */
export type NativeDriver = boolean
