/**
 * Runs what a field does when it is left. A browser takes the focus away as soon as another thing is touched,
 * and a message that comes then would move that thing from under the finger: there it waits until the press is over.
 */
export type AfterTouch = (action: () => void) => void

/** To be called once, before the first touch. */
export type FollowTouches = () => void
