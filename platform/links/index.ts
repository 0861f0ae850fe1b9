import { Linking } from 'react-native'

/** Links come from the exchange: anything else could start any app on the device, or run script in a browser. */
const OPENABLE = /^(https?|tel|telprompt|mailto|tg|whatsapp):/i

/** Hands the address to the system. False when it may not, or cannot, be opened. */
export async function openLink(url: string): Promise<boolean> {
  const address = url.trim()
  if (!OPENABLE.test(address)) return false

  try {
    await Linking.openURL(address)
    return true
  } catch {
    return false
  }
}

/** Shows the app's page in the system's settings. A browser has none, and not even the function. */
export async function openSystemSettings(): Promise<void> {
  try {
    await Linking.openSettings()
  } catch {
    // The user finds the way there.
  }
}
