import { analyticsEvent } from '@/core/analytics/events'
import { SHARE_SERVER_DOMAIN } from '@/core/config/constants'
import { settings } from '@/core/config/settings'
import { splitAccount } from '@/core/exchange/accountAddress'
import { store } from '@/core/store/store'
import { md5 } from '@/core/utils/md5'
import { isAndroid } from '@/platform/look'
import { prepareFile } from '@/platform/share'
import { shareWhenReady } from './share'

/** What the service draws a slide of the story from. */
export interface SlideInfo {
  /** Number of the slide. */
  slide: number
  text: object
  data?: object
}

interface Story {
  pause: () => void
  resume: () => void
}

/** Only some editions have the service that draws the pictures. */
export const canShareSlides = SHARE_SERVER_DOMAIN !== '' && settings.shareSalt !== ''

/** Shares a slide of a story as a picture. The story stands still meanwhile. */
export function shareSlide(info: SlideInfo, story: Story) {
  const report = (what: string) => analyticsEvent(`ny_slider_share_${what}`, 'slide_num', info.slide)
  const prepare = async () => {
    story.pause()
    return prepareFile({ url: await drawSlide(info), name: `slide${info.slide}.png`, type: 'image/png' })
  }

  if (isAndroid) analyticsEvent('call_share_a')
  report('touch')
  return shareWhenReady(prepare, {
    onShared: app => analyticsEvent('ny_slider_share_submit', { slide_num: info.slide, app }),
    onFailed: () => report('error'),
    onLeft() {
      report('cancel')
      story.resume()
    },
  })
}

/** Answers with the picture itself, as a "data:" address. */
async function drawSlide({ slide, text, data }: SlideInfo): Promise<string> {
  const state = store.getState()
  const { partner } = state.settings
  const { domain = '' } = splitAccount(state.auth.account ?? '')
  const form = new FormData()
  const fields = {
    partner,
    domain,
    slide,
    sleep: 2,
    key: md5(`${settings.shareSalt}${domain}${partner}${slide}`),
    text: JSON.stringify(text),
    ...(data && { data: JSON.stringify(data) }),
  }
  Object.entries(fields).forEach(([name, value]) => form.append(name, String(value)))

  const reply = await fetch(`${SHARE_SERVER_DOMAIN}img.php`, { method: 'POST', body: form })
  const { status, image }: { status?: unknown; image?: unknown } = await reply.json()
  if (!status || typeof image !== 'string' || !image.startsWith('data:image/')) throw new Error('No picture')
  return image
}
