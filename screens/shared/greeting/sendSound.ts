import { getUploadToken, type MediaFile } from '@/core/requests/media'
import { getExchangeUrl } from '@/core/session/address'
import { ask } from '@/core/session/ask'
import type { Session } from '@/core/session/types'
import { upload } from '@/core/session/upload'
import { splitAccount } from '@/core/utils/screens'
import type { LocalFile } from '@/platform/files/types'

const UPLOAD_EXTENSIONS = ['mp3', 'wav', 'ogg', 'm4a']
const MAX_UPLOAD_SIZE = 10 * 2 ** 20

/** The exchange takes these only. Capital letters are another extension to it. */
export const isAccepted = ({ name, size }: LocalFile) =>
  UPLOAD_EXTENSIONS.some(extension => name.endsWith(`.${extension}`)) && size <= MAX_UPLOAD_SIZE

/** Adds a file to those of the company; nothing when that has failed, whatever the reason. */
export async function sendSound(session: Session, account: string, file: LocalFile): Promise<MediaFile | undefined> {
  const answer = await ask(session, getUploadToken())
  const token = answer.ok && answer.data?.token
  if (!token) return undefined

  const url = getExchangeUrl(splitAccount(account).domain ?? '', '/uploadmedia')
  const reply = await upload({ url, fields: { account, token, type: 'messages' }, fileField: 'file', file })
  const { files } = ((reply.ok && reply.data.json) || {}) as { files?: MediaFile[] }
  const kept = files?.[0]
  return kept?.fileName && kept.storageFileName ? kept : undefined
}
