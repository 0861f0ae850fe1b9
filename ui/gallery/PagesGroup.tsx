import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../pages/Page'
import { UniversalRow } from '../rows/UniversalRow'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

const rows = Array.from({ length: 12 }, (_, index) => (
  <UniversalRow key={index} leftText={`Department ${index + 1}`} rightText={index} onPress={() => {}} />
))

function Framed({ title, ...page }: ComponentProps<typeof Page> & { title: string }) {
  return (
    <Example wide title={title}>
      <View style={styles.screen}>
        <Page title="Departments" {...page} />
      </View>
    </Example>
  )
}

export default function PagesGroup() {
  const [isLoading, setLoading] = useState(false)
  const [presses, setPresses] = useState(0)
  const [refreshing, setRefreshing] = useState(false)

  function refresh() {
    setRefreshing(true)
    setTimeout(setRefreshing, 1500, false)
  }
  function reload() {
    setLoading(true)
    setTimeout(setLoading, 1500, false)
  }

  return (
    <Examples>
      <Framed title="Loading" loaded={{ isLoading: true, reload }} />
      <Framed
        title="Failed: trying again loads, and fails again"
        loaded={{ isLoading, failure: { ok: false, reason: 'timeout' }, reload }}
      />
      <Framed
        title="Content with a button"
        refreshing={refreshing}
        onRefresh={refresh}
        button={{ title: `Save (${presses})`, testID: 'page-save', onPress: () => setPresses(presses + 1) }}
      >
        {rows}
      </Framed>
      <Framed
        title="A button that saves"
        back={{ title: 'Cancel' }}
        button={{ title: 'Save', loading: true, onPress: refresh }}
      >
        <P left={16} right={16}>
          Its words are gone while it turns.
        </P>
      </Framed>
    </Examples>
  )
}

const styles = StyleSheet.create({ screen: { height: 420, overflow: 'hidden' } })
