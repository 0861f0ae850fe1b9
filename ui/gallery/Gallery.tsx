import { lazy, Suspense, useEffect, useState, type ComponentType } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/store'
import { changeTexts } from '@/texts/table'
import { getTheme } from '@/theme/getTheme'
import { useMyColorScheme } from '@/theme/useMyColorScheme'
import { ThemeProvider } from '@/theme/useTheme'
import { P } from '../texts/Typography'
import { galleryGroups } from './groups'
import { LookSwitch } from './LookSwitch'

const groups = galleryGroups.map(({ title, load }) => ({ title, Group: lazy(load) }))

/** For developers: every control in its states. Never part of a release build. */
export function Gallery() {
  const theme = useChosenTheme()
  const [open, setOpen] = useState<{ title: string; Group: ComponentType }>()

  return (
    <ThemeProvider value={theme}>
      <View role="main" style={[styles.screen, { backgroundColor: theme.colors.BACKGROUND }]}>
        <LookSwitch />
        {open ? (
          <>
            <Line title={`‹ ${open.title}`} testID="gallery-back" onPress={() => setOpen(undefined)} />
            <Suspense>
              <open.Group />
            </Suspense>
          </>
        ) : (
          <ScrollView>
            {groups.map(group => (
              <Line
                key={group.title}
                title={group.title}
                testID={`gallery-${group.title}`}
                onPress={() => setOpen(group)}
              />
            ))}
          </ScrollView>
        )}
      </View>
    </ThemeProvider>
  )
}

function useChosenTheme() {
  const { partner, themeMode, language } = useAppSelector(state => state.settings)
  const scheme = useMyColorScheme(themeMode)

  useEffect(() => void changeTexts(language, partner), [language, partner])

  return getTheme(partner, scheme ?? 'light', language ?? '')
}

function Line({ title, testID, onPress }: { title: string; testID: string; onPress: () => void }) {
  return (
    <Pressable role="button" testID={testID} onPress={onPress} style={styles.line}>
      <P bold>{title}</P>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  line: { padding: 12 },
})
