import type { AppendFile } from './types'

export const appendFile: AppendFile = async (form, field, { uri, name }) => {
  const content = await fetch(uri) // the address leads into the browser itself
  form.append(field, await content.blob(), encodeURIComponent(name))
}
