import type { LocalFile } from '../files/types'

/** Puts a file into a form that is sent. Its name travels percent-encoded, its content is read while it is sent. */
export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>
