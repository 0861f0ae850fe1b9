import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Lets the system ask for a review in its store; it decides itself whether it does. A browser never asks. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview()
}
