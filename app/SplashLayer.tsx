import { useSyncExternalStore, type ReactNode } from 'react'
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import app from '@/assets/images/app.png'
import { getCurrent, onScenesChange } from '@/navigation/openScenes'
import type { Theme } from '@/theme/types'
import { useTheme } from '@/theme/useTheme'
import { StatusBarAndrodSpacer } from '@/ui/pages/Layout'

/** What the user sees until the first scene covers it. */
export function SplashLayer({ buildTheme }: { buildTheme: Theme }) {
  const { colors, SplashScreen } = buildTheme
  const theme = useTheme()
  const isCovered = useSyncExternalStore(onScenesChange, hasScene, hasScene)

  return (
    <View testID="splash" aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor: colors.SPLASHSCREEN }]}>
      <StatusBarAndrodSpacer color={theme.colors.SPLASHSCREEN} />
      <View style={styles.edge} />
      <Band>
        <Image source={app} style={styles.image} />
      </Band>
      <Band>
        <ActivityIndicator animating={!isCovered} size="large" color={SplashScreen.indicatorColor} />
      </Band>
      <View style={styles.edge} />
    </View>
  )
}

const hasScene = () => !!getCurrent()

/** Its content lies around its middle, even where the band is lower than that. */
function Band({ children }: { children: ReactNode }) {
  return (
    <View style={styles.band}>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const SIZE = 160

const styles = StyleSheet.create({
  edge: { flex: 1 },
  band: { flex: 2, justifyContent: 'center' },
  content: { height: SIZE, marginVertical: -SIZE / 2, alignItems: 'center', justifyContent: 'center' },
  image: { width: SIZE, height: SIZE },
})
