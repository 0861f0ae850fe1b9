import { byTrue } from '@/core/exchange/done'
import { list, or, readOnly, record, text, type Of } from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'

/** The catalogue of greetings. */
export type MediaType = 'messages'

const mediaFile = record(
  {
    fileName: or(text, ''),
    /** The exchange's own name of the file; it makes the file's address. */
    storageFileName: text,
  },
  {},
)
export type MediaFile = Of<typeof mediaFile>

export const getMediaList = ({ type }: { type: MediaType }) =>
  ({
    '': 'getmedialist',
    type,
    [reply]: readOnly(list(mediaFile)),
  }) satisfies Command

/** `file` is the storage name. */
export function removeMedia({ type, file }: { type: MediaType; file: string }): Command<unknown> {
  return { '': 'removemediaincatalog', type, file, [isDone]: byTrue }
}

/** A token for one upload. */
export const getUploadToken = () => ({ '': 'getuploadtoken', [reply]: record({ token: text }, {}) }) satisfies Command

/** What comes of the upload itself. */
export const uploadedMedia = record({ files: list(mediaFile) }, {})
