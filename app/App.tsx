import { useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SENTRY_DSN } from '@/core/config/constants'
import { RouterComponent } from '@/navigation/RouterComponent'
import { crashReports } from '@/platform/crashReports'
import { platform } from '@/platform/look'
import { ThemedStatusBar } from '@/theme/ThemedStatusBar'
import { ThemeProvider, useTheme } from '@/theme/useTheme'
import { ErrorBoundary } from '@/ui/ErrorBoundary'
import { IconSetProvider } from '@/ui/icons/iconSet'
import { useScreenSize } from '@/ui/useScreenSize'
import { Gallery } from './gallery'
import { followAppState, launch } from './launch'
import { SplashLayer } from './SplashLayer'
import { useActivePeriods } from './useActivePeriods'
import { useAppConfig } from './useAppConfig'
import { useAppThemes } from './useAppThemes'

/** Made once: React passes it by when only something around it has changed. */
const scenes = Gallery ? <Gallery /> : <RouterComponent />

function PlainApp() {
  const { theme, buildTheme } = useAppThemes()

  useEffect(launch, [])
  useAppConfig()
  useEffect(followAppState, [])
  useActivePeriods()

  return (
    <ThemeProvider value={theme}>
      <Column splashColour={theme.SplashScreen.backgroundColor}>
        <SplashLayer buildTheme={buildTheme} />
        <ErrorBoundary>
          <ThemedStatusBar />
          <IconSetProvider>{scenes}</IconSetProvider>
        </ErrorBoundary>
      </Column>
    </ThemeProvider>
  )
}

/** A browser window shows the app as a column in its middle, between quiet walls. */
function Column({ splashColour, children }: { splashColour: string; children: ReactNode }) {
  const { width, bottomInset } = useScreenSize()
  const { colors } = useTheme()
  const backgroundColor = platform === 'web' ? colors.MIST5 : splashColour
  return (
    <View style={[styles.window, { backgroundColor }]}>
      <View style={[styles.column, { width }]}>{children}</View>
      {platform === 'android' && <View style={[styles.navigationBar, { height: bottomInset }]} />}
    </View>
  )
}

export const App = SENTRY_DSN ? crashReports.wrapRoot(PlainApp) : PlainApp

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center' },
  column: { flex: 1, overflow: 'hidden' },
  // Android draws the app behind its bar, whose own colour can't be set any more.
  navigationBar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: 'black',
    pointerEvents: 'none',
  },
})
