import type { Push, PushMessage } from './types'

/** A browser gets no push messages; a journey sends them as events of the page, and lays the token into it. */
function listen<Detail>(event: string, listener: (detail: Detail) => void) {
  const onEvent = (sent: Event) => {
    if (sent instanceof CustomEvent) listener(sent.detail)
  }
  addEventListener(event, onEvent)
  return () => removeEventListener(event, onEvent)
}

export const push: Push = {
  prepare: () => {},
  getToken: async () => (globalThis as { pushToken?: string }).pushToken,
  onTokenChange: listener => listen<string>('push-token', listener),
  onMessage: listener => listen<PushMessage>('push-message', listener),
  onOpened: listener => listen<PushMessage>('push-opened', listener),
  showNotice: () => {},
}
