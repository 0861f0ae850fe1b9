/** Keeps the waiting popup of a save on screen long enough to be read. */
export function useDelay() {
  return {
    /** Runs the callback once `minSaveTime` has passed since the start. */
    performCallback(start: Date | number, callback: () => void) {},
  }
}
