import { chooseFile, toLocalFile } from '../files/localFile'
import { middleSquare, PHOTO_NAME, PHOTO_QUALITY, PHOTO_SIDE } from './format'
import type { PickPhoto } from './types'

export const pickPhoto: PickPhoto = async from => {
  const file = await chooseFile({ accept: 'image/*', ...(from === 'camera' && { capture: 'user' }) })
  if (!file) return 'cancelled'
  try {
    return toLocalFile(await cutSquare(file), PHOTO_NAME)
  } catch {
    return 'unreadable'
  }
}

async function cutSquare(file: File): Promise<Blob> {
  const picture = await createImageBitmap(file)
  const { left, top, side } = middleSquare(picture)
  const canvas = Object.assign(document.createElement('canvas'), { width: PHOTO_SIDE, height: PHOTO_SIDE })
  const drawing = canvas.getContext('2d')
  if (!drawing) throw new Error('No canvas')
  drawing.fillStyle = 'white' // a jpeg knows no transparency and would show black
  drawing.fillRect(0, 0, PHOTO_SIDE, PHOTO_SIDE)
  drawing.imageSmoothingQuality = 'high'
  drawing.drawImage(picture, left, top, side, side, 0, 0, PHOTO_SIDE, PHOTO_SIDE)
  picture.close()
  return new Promise((resolve, reject) =>
    canvas.toBlob(photo => (photo ? resolve(photo) : reject(new Error('No photo'))), 'image/jpeg', PHOTO_QUALITY),
  )
}
