import { storage } from '../storage'
import { getSealingKey } from './sealingKey'
import type { SecureStorage } from './types'

const PREFIX = 'sealed.'
const IV_LENGTH = 12

/** A page without https has no WebCrypto: its secrets last until the page closes, and are never written in the clear. */
const unsealed = new Map<string, string>()

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes))
const toBytes = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0))

async function seal(key: CryptoKey, value: string) {
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH))
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value))
  return toText(new Uint8Array([...iv, ...new Uint8Array(sealed)]))
}

async function unseal(key: CryptoKey, text: string) {
  const bytes = toBytes(text)
  const algorithm = { name: 'AES-GCM', iv: bytes.slice(0, IV_LENGTH) }
  return new TextDecoder().decode(await crypto.subtle.decrypt(algorithm, key, bytes.slice(IV_LENGTH)))
}

export const secureStorage: SecureStorage = {
  async get(key) {
    // Begun early, so that the first secret can be kept at once; nobody waits for it who has none yet.
    const pendingKey = getSealingKey()
    const text = await storage.get(PREFIX + key)
    const sealingKey = text && (await pendingKey)
    return sealingKey ? unseal(sealingKey, text).catch(() => null) : (unsealed.get(key) ?? null)
  },
  async set(key, value) {
    const sealingKey = await getSealingKey()
    if (sealingKey) await storage.set(PREFIX + key, await seal(sealingKey, value))
    else unsealed.set(key, value)
  },
  async remove(key) {
    unsealed.delete(key)
    await storage.remove(PREFIX + key)
  },
}
