import { secureStorage } from '@/platform/secureStorage'

const KEY = 'AUTHTOKEN'

/** The token that signs the account in again at the next start. */
export const authToken = {
  read: () => secureStorage.get(KEY),

  /** Without a token the old one goes too: it may be another account's. A device that refuses it only costs a sign-in. */
  keep: (token?: string) => (token ? secureStorage.set(KEY, token) : secureStorage.remove(KEY)).catch(() => {}),
}
