import { openDashboardActions } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { offerSurvey, showAnnouncement, showBinding, showNews, showPromotion, showUnseen } from './greetings'

/** Between the dashboard and the first greeting, and between two of them. */
const PAUSE_MS = 500

const pause = () => new Promise(resolve => setTimeout(resolve, PAUSE_MS))

/**
 * Shows what waits for the user, one thing after the other. Once he has gone elsewhere nothing more opens:
 * the rest waits for the next sign-in. Only the promotion comes each time that the dashboard is built.
 */
export async function startUp(isWatched: () => boolean) {
  const isFirst = !store.getState().sessionSettings.isOpenDashboard
  if (isFirst) openDashboardActions(store.dispatch)

  const binding = await storage.get('SUCCESSFUL_BINDING')
  const others = binding ? [() => showBinding(binding)] : [showNews, offerSurvey, showAnnouncement, showUnseen]
  const greetings = [showPromotion, ...(isFirst || binding ? others : [])]

  await pause()
  for (const show of greetings) {
    if (!isWatched()) return
    const hasShown = await show()
    if (hasShown) await pause()
  }
}
