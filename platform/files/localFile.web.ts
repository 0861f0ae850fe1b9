import type { LocalFile } from './types'

export const toLocalFile = (content: Blob, name: string): LocalFile => ({
  uri: URL.createObjectURL(content),
  name,
  type: content.type,
  size: content.size,
})

/** Opens the browser's choice of files, right after a tap. Nothing when the user has changed his mind. */
export function chooseFile(options: { accept: string; capture?: 'user' }): Promise<File | undefined> {
  return new Promise(resolve => {
    const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true, ...options })
    const end = (file?: File) => {
      input.remove()
      resolve(file)
    }
    input.onchange = () => end(input.files?.[0])
    input.oncancel = () => end()
    document.body.append(input) // some browsers forget an input that nobody holds
    input.click()
  })
}
