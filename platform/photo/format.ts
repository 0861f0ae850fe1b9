export const PHOTO_SIDE = 400
export const PHOTO_QUALITY = 0.7
export const PHOTO_NAME = 'photo.jpg'

/** The square in the middle of a picture. */
export function middleSquare({ width, height }: { width: number; height: number }) {
  const side = Math.min(width, height)
  return { left: Math.floor((width - side) / 2), top: Math.floor((height - side) / 2), side }
}
