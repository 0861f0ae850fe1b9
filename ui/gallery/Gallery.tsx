import { lazy, Suspense, useState, type ComponentType } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { galleryGroups } from './groups'

const groups = galleryGroups.map(({ title, load }) => ({ title, Group: lazy(load) }))

/** For developers: every control in its states. Never part of a release build. */
export function Gallery() {
  const [open, setOpen] = useState<{ title: string; Group: ComponentType }>()

  return (
    <View style={styles.screen}>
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
            <Line key={group.title} title={group.title} testID={`gallery-${group.title}`} onPress={() => setOpen(group)} />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

function Line({ title, testID, onPress }: { title: string; testID: string; onPress: () => void }) {
  return (
    <Pressable role="button" testID={testID} onPress={onPress} style={styles.line}>
      <Text>{title}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  line: { padding: 16 },
})
