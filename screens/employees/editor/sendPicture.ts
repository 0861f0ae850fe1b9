import { getUploadAvatarUrl } from '@/core/exchange/accountAddress'
import type { Answer, Ask } from '@/core/exchange/types'
import { removeUpload, upload } from '@/core/exchange/upload'
import { getAvatarToken } from '@/core/requests/employees'
import { store } from '@/core/store/store'
import type { LocalFile } from '@/platform/files/types'
import { clearData } from '@/ui/icons/ImageHelper'

/** Gives the exchange the user's new picture, or takes his old one away. Afterwards all avatars look again. */
export async function sendPicture(ask: Ask, picture: LocalFile | null): Promise<Answer<null>> {
  const permit = await ask(getAvatarToken())
  if (!permit.ok) return permit
  const url = getUploadAvatarUrl(store.getState().auth.account ?? '', permit.data.token)
  const reply = await (picture
    ? upload({ url, fields: { name: 'image' }, fileField: 'image', file: { ...picture, name: 'avatar.jpg' } })
    : removeUpload(url))
  if (!reply.ok) return reply
  if (reply.data.status >= 300) return { ok: false, reason: 'refused', error: `HTTP ${reply.data.status}` }
  clearData()
  return { ok: true, data: null }
}
