import { useEffect, useState } from 'react'
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { persistor, store } from '@/core/store/store'
import { beginStart } from '@/navigation/useStart'
import { App } from './App'

/** Measured right after the first drawing, which need not wait for it. */
const BROWSER_WINDOW = { insets: { top: 0, bottom: 0, left: 0, right: 0 }, frame: { x: 0, y: 0, width: 0, height: 0 } }

/** The root: nothing of the app is drawn before the saved state is back. */
export function ProviderApp() {
  const isRestored = useRestored()

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? BROWSER_WINDOW}>
        {isRestored && <App />}
      </SafeAreaProvider>
    </Provider>
  )
}

function useRestored() {
  const [isRestored, setRestored] = useState(false)
  useEffect(() => {
    void persistor.restored.then(() => {
      void beginStart()
      setRestored(true)
    })
  }, [])
  return isRestored
}
