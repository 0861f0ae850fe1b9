import { splitAccount } from '@/core/exchange/accountAddress'
import { getExchangeUrl } from '@/core/exchange/address'
import { receive } from '@/core/exchange/receive'
import type { Answer, Ask } from '@/core/exchange/types'
import { upload } from '@/core/exchange/upload'
import { createOnce } from '@/core/loading/createOnce'
import { getMediaList, getUploadToken, uploadedMedia, type MediaFile } from '@/core/requests/media'
import type { LocalFile } from '@/platform/files/types'

const UPLOAD_EXTENSIONS = ['mp3', 'wav', 'ogg', 'm4a']
const MAX_UPLOAD_SIZE = 10 * 2 ** 20

/** The exchange takes these only. Capital letters are another extension to it. */
export const isAccepted = ({ name, size }: LocalFile) =>
  UPLOAD_EXTENSIONS.some(extension => name.endsWith(`.${extension}`)) && size <= MAX_UPLOAD_SIZE

/** Adds a file to those of the company. Who gives the same one again may have lost the answer: it may be there by then. */
export const sendSound = (ask: Ask, account: string, file: LocalFile) =>
  createOnce<LocalFile, MediaFile>(file, file, {
    findAlike: () => findSounds(ask, file.name),
    create: () => postSound(ask, account, file),
    change: async storageFileName => ({ ok: true, data: { fileName: file.name, storageFileName } }),
  })

async function findSounds(ask: Ask, name: string): Promise<Answer<string[]>> {
  const sounds = await ask(getMediaList({ type: 'messages' }))
  if (!sounds.ok) return sounds
  const alike = sounds.data.filter(({ fileName }) => fileName === name)
  return { ok: true, data: alike.map(({ storageFileName }) => storageFileName) }
}

async function postSound(ask: Ask, account: string, file: LocalFile): Promise<Answer<MediaFile>> {
  const answer = await ask(getUploadToken())
  if (!answer.ok) return answer
  const { token } = answer.data

  const url = getExchangeUrl(splitAccount(account).domain ?? '', '/uploadmedia')
  const reply = await upload({ url, fields: { account, token, type: 'messages' }, fileField: 'file', file })
  if (!reply.ok) return reply
  const kept = receive(uploadedMedia, reply.data.json, 'uploadmedia').value?.files[0]
  return kept?.fileName ? { ok: true, data: kept } : { ok: false, reason: 'refused' }
}
