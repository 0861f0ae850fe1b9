import { CustomErrorAlert, LoginAlert } from '@/core/router/alerts'
import { network } from '@/platform/network'
import { prepareFile, shareText } from '@/platform/share'
import type { OpenShareSheet } from '@/platform/share/types'
import { currentTexts } from '@/texts/table'
import { fileNameOf } from './fileNameOf'
import { getShareExtension } from './getShareExtension'
import { waitFor } from './waitFor'

/** Files that other apps can do something with, by their extension. */
const kinds: Partial<Record<string, string>> = { mp3: 'audio', wav: 'audio', png: 'image', jpeg: 'image', jpg: 'image' }

interface ShareOptions extends Pick<ShareEvents, 'onShared'> {
  asText?: boolean
}

/** Hands a sound or a picture to another app. Anything else goes as its address, and so does everything with `asText`. */
export function share(url: string, { asText = false, onShared }: ShareOptions = {}) {
  async function prepare() {
    const name = fileNameOf(url)
    const extension = getShareExtension(name)
    const kind = kinds[extension]
    return kind && !asText ? prepareFile({ url, name, type: `${kind}/${extension}` }) : () => shareText(url)
  }
  return shareWhenReady(prepare, { onShared })
}

interface ShareEvents {
  /** Told the chosen app, where the system tells it. */
  onShared?: (app?: string) => void
  /** The user has changed his mind, before or in the share sheet. */
  onLeft?: () => void
  /** The system can't share it. */
  onFailed?: () => void
}

/** Lets the user wait for what is shared, then opens the share sheet with it. A failure is told, with a way to try again. */
export async function shareWhenReady(prepare: () => Promise<OpenShareSheet>, events: ShareEvents) {
  if ((await network.check()).isConnected === false) {
    LoginAlert({ icon: { name: 'internet', addition: 'error' }, text: currentTexts.ERROR_NO_NETINFO }, 'popupShare')
    return
  }

  const outcome = await waitFor(prepare)
  if (outcome === 'cancelled') events.onLeft?.()
  else if (outcome === 'failed') tellFailure(() => void shareWhenReady(prepare, events))
  else await openSheet(outcome.result, events)
}

async function openSheet(open: OpenShareSheet, events: ShareEvents) {
  try {
    const { isDismissed, app } = await open()
    if (isDismissed) events.onLeft?.()
    else events.onShared?.(app)
  } catch {
    events.onFailed?.()
    tellFailure(() => void openSheet(open, events))
  }
}

const tellFailure = (reload: () => void) => CustomErrorAlert({ thirdLayout: true, reload })
