import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { DISPLAY_SURVEY } from '@/core/config/constants'
import { tell } from '@/core/messages'
import { hasNewsSince } from '@/core/news/hasNews'
import { checkVersion } from '@/core/news/versions'
import { SceneRouter, type SceneId } from '@/core/router'
import { store } from '@/core/store/store'
import { appVersion } from '@/platform/device'
import { storage } from '@/platform/storage'
import { currentTexts } from '@/texts/table'
import { SurveyInvitation } from './SurveyInvitation'

// Each of them answers, once it has closed, whether there was anything to show.

/** Opens a scene and settles when it has closed. */
const untilClosed = (open: (onClose: () => void) => SceneId | undefined) =>
  new Promise<true>(resolve => {
    if (!open(() => resolve(true))) resolve(true)
  })

export async function showPromotion() {
  const { ttl, txt, img } = store.getState().login.promotion ?? {}
  if (!ttl && !txt && !img) return false
  await tell({ title: ttl, text: txt, image: img }, currentTexts.ANDROID_OK_BUTTON)
  analyticsEvent('close_promo')
  return true
}

/** Tells that two accounts have become one. What the app has learned meanwhile is passed over. */
export async function showBinding(result: string) {
  const isToProfile = result === 'dvid'
  await keepVersion(await storage.get('VERSION'))
  analyticsEvent('binding_ok', 'scene', isToProfile ? 'vats_to_dvid' : 'dvid_to_vats')
  await storage.remove('SUCCESSFUL_BINDING')
  const text = currentTexts[isToProfile ? 'BINDING_SUCCESSFUL_DVID' : 'BINDING_SUCCESSFUL_VATS']
  await tell({ icon: { name: 'success' }, text })
  return true
}

/** Counts the sign-ins of a version, and shows what is new in the first one. */
export async function showNews() {
  const launches = Number(await storage.get('LAUNCH_COUNT')) + 1
  const previous = await storage.get('VERSION')
  const isUpdated = !!previous && checkVersion(appVersion, previous)
  const hasNews = isUpdated && (await hasNewsSince(previous))

  if (isUpdated) await keepVersion(previous)
  await storage.set('LAUNCH_COUNT', isUpdated ? '1' : String(launches))
  return hasNews && untilClosed(onClose => SceneRouter.open('news', { oldVersion: previous, onClose }))
}

/** The settings go on showing the news since the version before. */
async function keepVersion(previous: string | null) {
  if (previous) await storage.set('OLDVERSION', previous)
  await storage.set('VERSION', appVersion)
}

export async function offerSurvey() {
  if (!DISPLAY_SURVEY || (await storage.get('LAUNCH_COUNT')) !== '2') return false
  if ((await storage.get('SURVEY_CARD')) === 'open') return false
  const card = { name: currentTexts.SURVEY_TITLE, content: <SurveyInvitation /> }
  return untilClosed(onClose => SceneRouter.open('showSurvey', { ...card, onClose }))
}

export async function showAnnouncement() {
  const page = store.getState().login.NYStatisticsUrl2022
  if (!page || (await storage.get('NYSTATISTIC2022'))) return false
  await storage.set('NYSTATISTIC2022', 'true')
  amplitudeEvent(ampEvents.NY_2022_STATISTICS_POPUP_SHOW)
  return untilClosed(onClose => SceneRouter.open('nyStatisticAnnounce', { url: `${page}&slide=1`, onClose }))
}

const SEPARATOR = '|'

/** The first notification of the exchange that this device hasn't shown yet. */
export async function showUnseen() {
  const { notifications } = store.getState().login
  const seen = (await storage.get('NOTIFICATIONS')) ?? ''
  const unseen = notifications?.find(({ id }) => !seen.split(SEPARATOR).includes(String(id)))
  if (!unseen) return false

  const { showNotification } = await import('../notifications/showNotification')
  const id = String(unseen.id)
  amplitudeEvent(ampEvents.SHOW_CUSTOM_ALERT_NAME, { name: id })
  await storage.set('NOTIFICATIONS', seen + id + SEPARATOR)
  showNotification(unseen.data)
  return true
}
