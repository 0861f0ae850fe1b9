import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { DISPLAY_SURVEY } from '@/core/config/constants'
import { hasNewsSince } from '@/core/news/hasNews'
import { checkVersion } from '@/core/news/versions'
import { SceneRouter, type SceneId } from '@/core/router'
import { tell } from '@/core/router/messages'
import { store } from '@/core/store/store'
import { appVersion } from '@/platform/device'
import { storage } from '@/platform/storage'
import { currentTexts } from '@/texts/table'
import { SurveyInvitation } from './SurveyInvitation'
import { keepVersion } from './versions'

/** Gives what shows a greeting, if there is one. That marks it as shown, and settles when it has closed. */
type FindGreeting = () => Promise<(() => Promise<unknown>) | undefined>

/** Opens a scene and settles when it has closed. */
const untilClosed = (open: (onClose: () => void) => SceneId | undefined) =>
  new Promise<void>(resolve => {
    if (!open(resolve)) resolve()
  })

export const findPromotion: FindGreeting = async () => {
  const { ttl, txt, img } = store.getState().login.promotion ?? {}
  if (!ttl && !txt && !img) return undefined
  return async () => {
    await tell({ title: ttl, text: txt, image: img, close: currentTexts.ANDROID_OK_BUTTON })
    analyticsEvent('close_promo')
  }
}

/** Two accounts have become one. What the app has learned meanwhile is passed over. */
export const findBinding: FindGreeting = async () => {
  const isToProfile = (await storage.get('SUCCESSFUL_BINDING')) === 'dvid'
  return async () => {
    await keepVersion(await storage.get('VERSION'))
    analyticsEvent('binding_ok', 'scene', isToProfile ? 'vats_to_dvid' : 'dvid_to_vats')
    await storage.remove('SUCCESSFUL_BINDING').catch(() => {})
    const text = currentTexts[isToProfile ? 'BINDING_SUCCESSFUL_DVID' : 'BINDING_SUCCESSFUL_VATS']
    await tell({ icon: { name: 'success' }, text })
  }
}

/** What the app has learned since the user saw it last. */
export const findNews: FindGreeting = async () => {
  const previous = await storage.get('VERSION')
  if (!previous || !checkVersion(appVersion, previous)) return undefined

  async function takeOver() {
    await keepVersion(previous)
    await storage.remember('LAUNCH_COUNT', '1')
  }
  if (!(await hasNewsSince(previous))) {
    await takeOver()
    return undefined
  }
  return async () => {
    await takeOver()
    await untilClosed(onClose => SceneRouter.open('news', { oldVersion: previous, onClose }))
  }
}

/** Asks for an opinion when the user comes back for the first time. */
export const findSurvey: FindGreeting = async () => {
  if (!DISPLAY_SURVEY || (await storage.get('LAUNCH_COUNT')) !== '2') return undefined
  if ((await storage.get('SURVEY_CARD')) === 'open') return undefined
  const card = { name: currentTexts.SURVEY_TITLE, content: <SurveyInvitation /> }
  return () => untilClosed(onClose => SceneRouter.open('showSurvey', { ...card, onClose }))
}

/** The company's year once on each device, else what the exchange has to tell. */
export const findMessage: FindGreeting = async () => (await findAnnouncement()) ?? findNotification()

const findAnnouncement: FindGreeting = async () => {
  const page = store.getState().login.NYStatisticsUrl2022
  if (!page || (await storage.get('NYSTATISTIC2022'))) return undefined
  return async () => {
    await storage.remember('NYSTATISTIC2022', 'true')
    amplitudeEvent(ampEvents.NY_2022_STATISTICS_POPUP_SHOW)
    await untilClosed(onClose => SceneRouter.open('nyStatisticAnnounce', { url: `${page}&slide=1`, onClose }))
  }
}

const SEPARATOR = '|'

/** The first notification that this device hasn't shown yet. */
const findNotification: FindGreeting = async () => {
  const { notifications } = store.getState().login
  const seen = (await storage.get('NOTIFICATIONS')) ?? ''
  const unseen = notifications?.find(({ id }) => !seen.split(SEPARATOR).includes(id))
  if (!unseen) return undefined

  const { showNotification } = await import('../notifications/showNotification')
  return async () => {
    amplitudeEvent(ampEvents.SHOW_CUSTOM_ALERT_NAME, { name: unseen.id })
    await storage.remember('NOTIFICATIONS', seen + unseen.id + SEPARATOR)
    showNotification(unseen.data)
  }
}
