import { findPermissions } from './permissions'

test.each([
  ['ios', 0, 'ios.PHOTO_LIBRARY', 'ios.MEDIA_LIBRARY', 'ios.MEDIA_LIBRARY'],
  ['android', 32, 'android.READ_EXTERNAL_STORAGE', 'android.WRITE_EXTERNAL_STORAGE', 'android.READ_EXTERNAL_STORAGE'],
  ['android', 33, 'android.READ_MEDIA_IMAGES', 'android.READ_MEDIA_IMAGES', 'android.READ_MEDIA_AUDIO'],
] as const)('files on %s %i', (system, apiLevel, readPhotos, writeToStorage, readAudio) => {
  expect(findPermissions(system, apiLevel)).toMatchObject({ readPhotos, writeToStorage, readAudio })
})
