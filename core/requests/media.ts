import { byTrue } from '@/core/session/done'
import { isDone, type Command } from '@/core/session/types'

/** The catalogue of greetings. */
export type MediaType = 'messages'

export interface MediaFile {
  fileName: string
  /** The exchange's own name of the file; it makes the file's address. */
  storageFileName: string
}

export function getMediaList({ type }: { type: MediaType }): Command<MediaFile[]> {
  return { '': 'getmedialist', type }
}

/** `file` is the storage name. */
export function removeMedia({ type, file }: { type: MediaType; file: string }): Command<unknown> {
  return { '': 'removemediaincatalog', type, file, [isDone]: byTrue }
}

/** A token for one upload. */
export function getUploadToken(): Command<{ token?: string; error?: string }> {
  return { '': 'getuploadtoken' }
}
