import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { setPushSettings } from '@/core/requests/push'
import { logoutRequest } from '@/core/requests/session'
import { SceneRouter, type SceneKey } from '@/core/router'
import { getExchangeUrl } from '@/core/session/address'
import { askPatiently } from '@/core/session/ask'
import { authToken } from '@/core/session/authToken'
import type { Session } from '@/core/session/types'
import { openLink } from '@/platform/links'

const LOGOUT_LIMIT_MS = 10_000
const JUST_NOW_MS = 3_000

const modalScenes: ReadonlySet<string> = new Set([
  'historyCard',
  'statisticCall',
  'promotion',
  'popup',
  'popupIcon',
  'popupCheckList',
  'dropDown',
  'popupWaiting',
  'swiperCard',
])

// Session

/** Says goodbye to the exchange, then ends the session; also when the exchange doesn't confirm it in time. */
export async function logoutMethod(session: Session, onDone: () => void) {
  session.sendRequest(setPushSettings({ active: false }), () => {})
  await new Promise<void>(resolve => {
    const limit = setTimeout(resolve, LOGOUT_LIMIT_MS)
    void askPatiently(session, logoutRequest()).then(answer => {
      if (!answer.ok && answer.reason === 'refused') return
      clearTimeout(limit)
      resolve()
    })
  })
  if (session.isOver) return // a bye of the exchange came first, and somebody else may be signed in by now

  await authToken.keep(undefined)
  session.disconnect()
  onDone()
}

// Scenes

/** Whether the scene lies over another one that goes on below it. */
export const isModalScene = (scene: string | undefined) => !!scene && modalScenes.has(scene)

/** Whether a tab was entered so recently that the tap on it meant "try again". */
export const isTappedNow = (time: number) => Date.now() - time <= JUST_NOW_MS

/** Leaves a trace of a load that the exchange has refused. */
export function noteFailedLoad(what: string) {
  const scene: SceneKey | undefined = SceneRouter.currentScene
  crashlyticsLogMessage(`@@@ ${scene} ${what} error`)
  crashLog(scene, '')
}

// Addresses and files

/** Opens a page outside the app, if the address is one of those that may be opened. */
export const openWebInterface = (url: string | undefined) => void (url && openLink(url))

export function splitAccount(account: string): { user: string; domain?: string } {
  const [user = '', domain] = account.split('@')
  return { user, domain }
}

export const getAvatar = (user: string, domain: string) =>
  getExchangeUrl(domain, `/avatar/${encodeURIComponent(user)}/`)

export function getUploadAvatarUrl(account: string, token: string) {
  const query = `account=${encodeURIComponent(account)}&token=${encodeURIComponent(token)}`
  return getExchangeUrl(splitAccount(account).domain ?? '', `/uploadavatar?${query}`)
}

/** The extension of a file name in small letters. */
export function getShareExtension(fileName: unknown): string {
  const [, extension = ''] = (typeof fileName === 'string' && /\.([^.]*)$/.exec(fileName)) || []
  return extension.toLowerCase()
}
