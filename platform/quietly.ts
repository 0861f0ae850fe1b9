/** Runs what nobody waits for: an outside service that refuses a call must not disturb the app. */
export function quietly(work: () => unknown) {
  try {
    void Promise.resolve(work()).catch(() => {})
  } catch {
    // Refused at once.
  }
}
