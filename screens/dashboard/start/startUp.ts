import { openDashboardActions } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { findBinding, findMessage, findNews, findPromotion, findSurvey } from './greetings'
import { countLaunch } from './versions'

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

  const isBound = !!(await storage.get('SUCCESSFUL_BINDING'))
  if (isFirst && !isBound) await countLaunch()
  const others = isBound ? [findBinding] : isFirst ? [findNews, findSurvey, findMessage] : []

  await pause()
  for (const find of [findPromotion, ...others]) {
    const show = await find()
    if (!show) continue
    if (!isWatched()) return
    await show()
    await pause()
  }
}
