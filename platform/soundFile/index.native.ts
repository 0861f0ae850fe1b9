import { getDocumentAsync } from 'expo-document-picker'
import { File } from 'expo-file-system'
import { Platform } from 'react-native'
import type { PickSoundFile } from './types'

export const pickSoundFile: PickSoundFile = async () => {
  // Android lets us read the file where it lies; iOS takes it away again after the choice.
  const { assets } = await getDocumentAsync({ type: 'audio/*', copyToCacheDirectory: Platform.OS === 'ios' })
  const file = assets?.[0]
  if (!file) return 'cancelled'
  const { uri, name, size, mimeType = 'application/octet-stream' } = file
  return { uri, name, size: size ?? new File(uri).size, type: mimeType }
}
