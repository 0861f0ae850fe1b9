import type { AppendFile } from './types'

/** The system opens the file when the form is sent, and encodes the name itself. */
export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  const file: object = { uri, name, type }
  form.append(field, file as Blob)
}
