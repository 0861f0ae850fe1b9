import { isAvailableAsync, requestReview } from 'expo-store-review'

/**
 * Lets the system ask for a review in its store; it decides itself whether it does.
 * False when it can't, as in a browser.
 */
export async function askForReview(): Promise<boolean> {
  try {
    if (!(await isAvailableAsync())) return false
    await requestReview()
    return true
  } catch {
    return false
  }
}
