import type { Push, PushMessage } from './types'

/** A browser gets no push messages: a journey sends them as events of the page, and lays these into it. */
const laid = globalThis as {
  pushToken?: string
  /** The message whose notice has started the app. */
  pushThatStarted?: PushMessage
  /** Takes the notices that a phone would show. */
  pushNotices?: unknown[]
}

function listen<Detail>(event: string, listener: (detail: Detail) => void) {
  const onEvent = (sent: Event) => {
    if (sent instanceof CustomEvent) listener(sent.detail)
  }
  addEventListener(event, onEvent)
  return () => removeEventListener(event, onEvent)
}

export const push: Push = {
  prepare: () => {},
  getToken: async () => laid.pushToken,
  onTokenChange: listener => listen<string>('push-token', listener),
  onMessage: listener => listen<PushMessage>('push-message', listener),
  onOpened(listener) {
    if (laid.pushThatStarted) listener(laid.pushThatStarted)
    return listen('push-opened', listener)
  },
  showNotice: notice => void laid.pushNotices?.push(notice),
}
