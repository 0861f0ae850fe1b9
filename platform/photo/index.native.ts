import { File } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerOptions } from 'expo-image-picker'
import type { LocalFile } from '../files/types'
import { middleSquare, PHOTO_NAME, PHOTO_QUALITY, PHOTO_SIDE } from './format'
import type { PickPhoto } from './types'

const OPTIONS: ImagePickerOptions = { mediaTypes: 'images', allowsEditing: true, aspect: [1, 1] }

export const pickPhoto: PickPhoto = async from => {
  try {
    const { assets } = await (from === 'camera' ? launchCameraAsync(OPTIONS) : launchImageLibraryAsync(OPTIONS))
    return assets?.[0] ? await cutSquare(assets[0].uri) : 'cancelled'
  } catch {
    return 'unreadable'
  }
}

async function cutSquare(address: string): Promise<LocalFile> {
  const picture = await ImageManipulator.manipulate(address).renderAsync()
  const { left, top, side } = middleSquare(picture)
  const square = await ImageManipulator.manipulate(picture)
    .crop({ originX: left, originY: top, width: side, height: side })
    .resize({ width: PHOTO_SIDE, height: PHOTO_SIDE })
    .renderAsync()
  const { uri } = await square.saveAsync({ format: SaveFormat.JPEG, compress: PHOTO_QUALITY })
  return { uri, name: PHOTO_NAME, type: 'image/jpeg', size: new File(uri).size }
}
