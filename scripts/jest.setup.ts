// Shared by all unit tests; keep it to what every test needs: the device's memory and network.

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  }
})

jest.mock('expo-crypto', () => {
  const { randomUUID, randomBytes, webcrypto } = jest.requireActual('node:crypto')
  return {
    randomUUID,
    getRandomBytes: (count: number) => new Uint8Array(randomBytes(count)),
    getRandomValues: (array: Uint8Array) => webcrypto.getRandomValues(array),
  }
})

// The outside services have no native side here; what the browser does with them will do.
jest.mock('@/platform/analyticsServices', () => jest.requireActual('@/platform/analyticsServices/index.web'))
jest.mock('@/platform/crashReports', () => jest.requireActual('@/platform/crashReports/index.web'))
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions/index.web'))
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push/index.web'))
jest.mock('@/platform/contacts', () => jest.requireActual('@/platform/contacts/index.web'))
