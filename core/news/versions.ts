/** An unknown version counts as newer than all others: nothing is new to it. */
const UNKNOWN = '100.100'

const parts = (version: string | null | undefined) => (version || UNKNOWN).split('.')

/** Whether the app is another one than the stored version, mends left aside. */
export function checkVersion(running: string | null | undefined, stored: string | null | undefined): boolean {
  const [major, minor] = parts(running)
  const [storedMajor, storedMinor] = parts(stored)
  return major !== storedMajor || minor !== storedMinor
}

export function isNewer(version: string, previous: string | null | undefined): boolean {
  const [major = NaN, minor = NaN] = parts(version).map(Number)
  const [previousMajor = NaN, previousMinor = NaN] = parts(previous).map(Number)
  return major > previousMajor || (major === previousMajor && minor > previousMinor)
}
