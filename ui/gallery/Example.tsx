import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { P } from '../texts/Typography'

/** A page of the gallery, one control under the other. */
export function Examples({ children }: { children: ReactNode }) {
  return (
    <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  )
}

/** One control in one state, and the words that say which. `wide` controls have side paddings of their own. */
export function Example({ title, wide, children }: { title: string; wide?: boolean; children: ReactNode }) {
  return (
    <View>
      <P fontSize={12} lineHeight={16} style={styles.title}>
        {title}
      </P>
      <View style={!wide && styles.sides}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 12 },
  title: { paddingHorizontal: 16, paddingBottom: 6 },
  sides: { paddingHorizontal: 16 },
})
