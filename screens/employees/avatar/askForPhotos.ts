import { SceneRouter } from '@/core/router'
import { BLOCKED, DENIED, GRANTED, LIMITED, permissions, UNAVAILABLE } from '@/core/utils/permissions'
import { openSystemSettings } from '@/platform/links'
import { platform } from '@/platform/look'
import { checkPermission, requestPermission } from '@/platform/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import { currentTexts } from '@/texts/table'

/**
 * Asks for camera and photos. Who has refused for good is shown the way to the system's settings.
 * A device without a camera still has pictures to choose from.
 */
export async function askForPhotos(): Promise<{ hasCamera: boolean } | undefined> {
  const before = [await checkPermission(permissions.readPhotos), await checkPermission(permissions.camera)]
  const photos = await requestPermission(permissions.readPhotos)
  const camera = await requestPermission(permissions.camera)
  const canDoWithoutCamera = camera === UNAVAILABLE || platform === 'web' // whose files need no permission
  if (isAllowed(photos) && (isAllowed(camera) || canDoWithoutCamera)) return { hasCamera: isAllowed(camera) }

  // Android doesn't tell before it is asked.
  if (platform === 'android' || before.includes(BLOCKED)) showWay(photos, camera)
  return undefined
}

const isAllowed = (status: PermissionStatus) => status === GRANTED || status === LIMITED

function showWay(photos: PermissionStatus, camera: PermissionStatus) {
  const texts = currentTexts
  // On Android the other one may still be asked for: then nothing is lost yet.
  const isOpen = (other: PermissionStatus) => platform !== 'ios' && other === DENIED
  const open = (titleText: string, text: string, name: 'photo_camera' | 'image' | 'camera_big') =>
    SceneRouter.open('permissionsSettings', {
      titleText,
      text,
      icon: { name, size: 80 },
      onPress: () => void openSystemSettings(),
    })

  if (photos === BLOCKED && camera === BLOCKED)
    open(texts.PERMISSIONS_TITLE_CAMERA_PHOTO, texts.PERMISSIONS_TEXT_CAMERA_PHOTO, 'photo_camera')
  else if (photos === BLOCKED && !isOpen(camera))
    open(texts.PERMISSIONS_TITLE_PHOTO, texts.PERMISSIONS_TEXT_PHOTO, 'image')
  else if (camera === BLOCKED && !isOpen(photos))
    open(texts.PERMISSIONS_TITLE_CAMERA, texts.PERMISSIONS_TEXT_CAMERA, 'camera_big')
}
