/*
 * Checks that blobToBase64 splits a "data:" address into type and content, with a stub for
 * FileReader.
 */
import { blobToBase64 } from './base64'

test('a file becomes text', async () => {
  globalThis.FileReader = class {
    result = 'data:audio/wav;base64,UklGRg=='
    onload?: () => void
    readAsDataURL = () => this.onload?.()
  } as unknown as typeof FileReader
  expect(await blobToBase64(new Blob())).toEqual({ data: 'UklGRg==', type: 'audio/wav' })
})
