import { Asset } from 'expo-asset'
import type { FindImageAddress } from './types'

export const findImageAddress: FindImageAddress = image => {
  const { uri } = Asset.fromModule(image)
  return uri.includes('/') ? uri : undefined // release builds for Android give a bare name
}
