import { copyText } from '../clipboard'
import { saveFile } from '../files'
import type { PrepareFile, ShareOutcome, ShareText } from './types'

const given: ShareOutcome = { isDismissed: false }

async function share(content: ShareData): Promise<ShareOutcome> {
  try {
    await navigator.share(content)
    return given
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return { isDismissed: true }
    throw error
  }
}

/** Without a share sheet the user gets the file as a download. */
export const prepareFile: PrepareFile = async ({ url, name, type }) => {
  const reply = await fetch(url)
  if (!reply.ok) throw new Error(`No file: ${reply.status}`)
  const file = new File([await reply.blob()], name, { type })
  if (navigator.canShare?.({ files: [file] })) return () => share({ files: [file] })

  return async () => {
    const copy = URL.createObjectURL(file)
    await saveFile(copy, name).finally(() => URL.revokeObjectURL(copy))
    return given
  }
}

/** Without a share sheet the text is on the clipboard afterwards. */
export const shareText: ShareText = async text => {
  if (navigator.canShare?.({ text })) return share({ text })
  if (!(await copyText(text))) throw new Error('Nothing can be shared here')
  return given
}
