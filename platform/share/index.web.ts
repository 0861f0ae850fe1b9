import { copyText } from '../clipboard'
import { saveFile } from '../files'
import type { ShareFile, ShareOutcome, ShareText } from './types'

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
export const shareFile: ShareFile = async ({ url, name, type }) => {
  if (navigator.canShare?.({ files: [new File([], name, { type })] })) {
    const reply = await fetch(url)
    if (!reply.ok) throw new Error(`No file: ${reply.status}`)
    return share({ files: [new File([await reply.blob()], name, { type })] })
  }
  await saveFile(url, name)
  return given
}

/** Without a share sheet the text is on the clipboard afterwards. */
export const shareText: ShareText = async text => {
  if (navigator.canShare?.({ text })) return share({ text })
  if (!(await copyText(text))) throw new Error('Nothing can be shared here')
  return given
}
