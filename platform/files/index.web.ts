import { safeFileName } from './fileName'
import type { AppendFile, ForgetFiles, SaveFile } from './types'

export const saveFile: SaveFile = async (url, name) => {
  const reply = await fetch(url)
  if (!reply.ok) throw new Error(`No file: ${reply.status}`)

  const link = document.createElement('a')
  link.href = URL.createObjectURL(await reply.blob())
  link.download = safeFileName(name)
  link.click()
  URL.revokeObjectURL(link.href)
}

export const appendFile: AppendFile = async (form, field, { uri, name }) => {
  const content = await fetch(uri) // the address leads into the browser itself
  form.append(field, await content.blob(), encodeURIComponent(name))
}

export const forgetFiles: ForgetFiles = () => {}
