import type { Storage } from './types'

/** For a browser that keeps nothing for this page: all of it lasts until the page closes. */
function makeMemory() {
  const entries = new Map<string, string>()
  return {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => void entries.set(key, value),
    removeItem: (key: string) => void entries.delete(key),
  }
}

function findPlace() {
  try {
    return localStorage
  } catch {
    return makeMemory()
  }
}

const place = findPlace()

export const storage: Storage = {
  get: async key => place.getItem(key),
  set: async (key, value) => place.setItem(key, value),
  remember: (key, value) => storage.set(key, value).catch(() => {}),
  remove: async key => place.removeItem(key),
}
