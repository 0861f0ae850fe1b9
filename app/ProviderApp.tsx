import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'
import { persistor, store, useAppSelector } from '@/core/store/store'
import { RouterComponent } from '@/navigation/RouterComponent'
import { getDefaultLanguageCode } from '@/texts/languages'
import { getTheme } from '@/theme/getTheme'
import { useMyColorScheme } from '@/theme/useMyColorScheme'
import { ThemeProvider } from '@/theme/useTheme'

export function ProviderApp() {
  const [isRestored, setRestored] = useState(false)
  useEffect(() => void persistor.restored.then(() => setRestored(true)), [])

  return <Provider store={store}>{isRestored && <ThemedApp />}</Provider>
}

function ThemedApp() {
  const { partner, themeMode, language } = useAppSelector(state => state.settings)
  const skin = useAppSelector(state => state.login.customSkin)
  const scheme = useMyColorScheme(themeMode)

  return (
    <ThemeProvider value={getTheme(partner, scheme ?? 'light', language ?? getDefaultLanguageCode(), skin)}>
      <RouterComponent />
    </ThemeProvider>
  )
}
