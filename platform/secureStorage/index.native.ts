import * as SecureStore from 'expo-secure-store'
import { storage } from '../storage'
import { uuid } from '../uuid'
import type { SecureStorage } from './types'

const INSTALLATION_KEY = 'INSTALLATION'
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** iOS keeps the keychain when the app is removed, so each entry names the installation that wrote it. */
let installation: Promise<string> | undefined

async function readInstallation() {
  const known = await storage.get(INSTALLATION_KEY)
  if (known) return known

  const created = uuid()
  await storage.set(INSTALLATION_KEY, created)
  return created
}

function getInstallation() {
  installation ??= readInstallation().catch(error => {
    installation = undefined
    throw error
  })
  return installation
}

export const secureStorage: SecureStorage = {
  async get(key) {
    try {
      const mark = `${await getInstallation()} `
      const entry = await SecureStore.getItemAsync(key, options)
      if (entry?.startsWith(mark)) return entry.slice(mark.length)
      if (entry !== null) await SecureStore.deleteItemAsync(key, options)
    } catch {
      // A restored backup brings entries that this device cannot open.
    }
    return null
  },
  async set(key, value) {
    await SecureStore.setItemAsync(key, `${await getInstallation()} ${value}`, options)
  },
  remove: key => SecureStore.deleteItemAsync(key, options),
}
