import { getUploadToken, uploadedMedia, type MediaFile } from '@/core/requests/media'
import { getExchangeUrl } from '@/core/session/address'
import { ask } from '@/core/session/ask'
import { receive } from '@/core/session/receive'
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
  if (!answer.ok) return undefined
  const { token } = answer.data

  const url = getExchangeUrl(splitAccount(account).domain ?? '', '/uploadmedia')
  const reply = await upload({ url, fields: { account, token, type: 'messages' }, fileField: 'file', file })
  const kept = reply.ok ? receive(uploadedMedia, reply.data.json, 'uploadmedia').value?.files[0] : undefined
  return kept?.fileName ? kept : undefined
}
