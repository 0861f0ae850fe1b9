import { AppState, type AppStateStatus } from 'react-native'

/** A browser is never "inactive": its page is seen or hidden. */
export type AppActivity = 'active' | 'inactive' | 'background'

function read(status: AppStateStatus | null): AppActivity {
  if (status === 'background' || status === 'inactive') return status
  return 'active'
}

export const appState = {
  get current(): AppActivity {
    return read(AppState.currentState)
  },

  /** Calls the listener with each change. Returns the way to stop. */
  subscribe(listener: (state: AppActivity) => void): () => void {
    const subscription = AppState.addEventListener('change', status => listener(read(status)))
    return () => subscription.remove()
  },
}
