import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Arcs } from '@/platform/arcs'
import { MovingView } from '@/platform/motion'
import { useTheme } from '@/theme/useTheme'
import { WhiteButton } from '../buttons/WhiteButton'
import { useProgress } from '../useProgress'
import { Example, Examples } from './Example'

const heights = [60, 120, 90, 150, 30, 75, 110]

export default function ChartsGroup() {
  const [round, setRound] = useState(0)
  return (
    <Examples>
      <Example title="Bars come in one after another">
        <Bars key={round} />
      </Example>
      <Example title="Arcs grow">
        <Rings key={round} />
      </Example>
      <WhiteButton text="Once more" onPress={() => setRound(round + 1)} />
    </Examples>
  )
}

function Bars() {
  const { colors } = useTheme()
  const progress = useProgress(500)
  return (
    <View style={styles.bars}>
      {heights.map((height, index) => {
        const arrival = (index + 1) / heights.length
        return (
          <MovingView
            key={index}
            opacity={progress.interpolate({ inputRange: [0, arrival], outputRange: [0, 1], extrapolate: 'clamp' })}
            y={progress.interpolate({ inputRange: [0, arrival, 1.001], outputRange: [10, 1, 0] })}
            style={{ width: 18, height, borderRadius: 2, backgroundColor: colors.INCOMING }}
          />
        )
      })}
    </View>
  )
}

function Rings() {
  const { colors } = useTheme()
  const inner = { radius: 66.5, width: 19 }
  return (
    <Arcs
      size={200}
      arcs={[
        { ...inner, color: colors.OUTGOING, share: 1, duration: 1000 },
        { ...inner, color: colors.INCOMING, share: 0.5, duration: 475 },
        { radius: 85.5, width: 19, color: colors.MISSED, share: 0.25, duration: 1000 },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  bars: { height: 150, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-around' },
})
