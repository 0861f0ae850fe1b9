import type { BackListener, OnBack } from './types'

const listeners: BackListener[] = []

const goBack = () => listeners.toReversed().some(listener => listener())

/** The page stands on an entry of its own in the history: the browser's back leaves that entry, not the app. */
const standOnOwnEntry = () => history.pushState({ app: true }, '')

function hearEscape(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return
  setTimeout(() => event.defaultPrevented || goBack()) // whoever has a use for the key comes first
}

let isStarted = false

function start() {
  isStarted = true
  if (!history.state?.app) standOnOwnEntry() // a reloaded page stands on it already
  addEventListener('popstate', () => {
    if (goBack()) standOnOwnEntry()
    else history.back()
  })
  addEventListener('keydown', hearEscape, true) // text fields keep their keys to themselves afterwards
}

export const onBack: OnBack = listener => {
  if (!isStarted) start()
  listeners.push(listener)
  return () => {
    const index = listeners.lastIndexOf(listener)
    if (index >= 0) listeners.splice(index, 1)
  }
}
