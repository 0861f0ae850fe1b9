import AsyncStorage from '@react-native-async-storage/async-storage'
import type { Storage } from './types'

export const storage: Storage = {
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remember: (key, value) => storage.set(key, value).catch(() => {}),
  remove: key => AsyncStorage.removeItem(key),
}
