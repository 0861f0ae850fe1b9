import { useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { SwiperPagination } from '../buttons/SwiperPagination'
import { TabSwitcher } from '../buttons/TabSwitcher'
import { ChoiceRow } from '../rows/ChoiceRow'
import { SelectRow } from '../rows/SelectRow'
import { SwitchPane } from '../rows/SwitchPane'
import { P } from '../texts/Typography'
import { useScreenSize } from '../useScreenSize'
import { Example, Examples } from './Example'

const pages = [1, 2, 3, 4, 5]

export default function ChoicesGroup() {
  return (
    <Examples>
      <Example wide title="Switches">
        <Switches />
      </Example>
      <Example wide title="Tabs">
        <TabSwitcher tabs={tabs(['Company', 'Internal'])} active="Company" />
        <TabSwitcher tabs={tabs(['Calls', 'Employees', 'Numbers'])} active="Employees" />
        <TabSwitcher tabs={tabs(['Incoming', 'Outgoing', 'Missed', 'Not answered'])} active="Missed" />
      </Example>
      <Example wide title="A setting that is chosen from a list">
        <Setting />
      </Example>
      <Example wide title="One of several rows, any number of rows">
        <Rows />
      </Example>
      <Example wide title="Page dots">
        <Pages />
      </Example>
    </Examples>
  )
}

const tabs = (titles: string[]) => titles.map(title => ({ key: title, title }))

const zones = ['UTC+3 Moscow', 'UTC+4 Yerevan', 'UTC+5 Almaty']
const zoneItems = zones.map(text => ({ key: text, text, isBlocked: text === 'UTC+5 Almaty' }))

function Setting() {
  const [zone, choose] = useState(zones[0])
  return (
    <SelectRow
      title="Time zone"
      rightTextWidth={140}
      items={zoneItems}
      selectedKey={zone}
      onSelect={key => choose(key)}
      testID="select"
    />
  )
}

function Rows() {
  const [one, setOne] = useState('')
  const [many, setMany] = useState<string[]>([])
  const toggle = (zone: string) => setMany(many.includes(zone) ? many.filter(other => other !== zone) : [...many, zone])
  return (
    <>
      {zones.map(zone => (
        <ChoiceRow key={zone} title={zone} isChosen={zone === one} onPress={() => setOne(zone)} />
      ))}
      {zones.map(zone => (
        <ChoiceRow
          key={`${zone} tick`}
          isTick
          title={zone}
          isChosen={many.includes(zone)}
          onPress={() => toggle(zone)}
        />
      ))}
    </>
  )
}

function Switches() {
  const [on, setOn] = useState(true)
  return (
    <>
      <SwitchPane title="Forwarding" value={on} onValueChange={setOn} testID="switch" />
      <SwitchPane title="Forwarding" value={!on} onValueChange={() => setOn(!on)} leftIcon={{ name: 'number' }} />
      <SwitchPane
        disable
        title="Play the greeting to every caller before the call is put through"
        value
        onValueChange={setOn}
      />
      <SwitchPane disable title="Forwarding" value={false} onValueChange={setOn} leftIcon={{ name: 'number' }} />
    </>
  )
}

function Pages() {
  const { width } = useScreenSize()
  const [offset] = useState(() => new Animated.Value(0))
  const follow = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: false })
  return (
    <View style={styles.pages}>
      <ScrollView horizontal pagingEnabled tabIndex={0} scrollEventThrottle={16} onScroll={follow}>
        {pages.map(page => (
          <P key={page} top={20} style={{ width, textAlign: 'center' }}>
            Page {page}
          </P>
        ))}
      </ScrollView>
      <SwiperPagination animatedValue={offset} count={pages.length} snapToInterval={width} colorRound="#00b956" />
    </View>
  )
}

const styles = StyleSheet.create({
  pages: { height: 80 },
})
