import { StyleSheet, View } from 'react-native'
import { Arcs } from '@/platform/arcs'
import type { Moving } from '@/platform/motion/types'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { CenterInfo } from './CenterInfo'
import type { ChartProps } from './CircularChart'
import { colorsOfKinds, kinds } from './kinds'
import { findOnlyKind, planArcs, RINGS_RADIUS } from './plan'

/** The free room inside the outer and the inner ring. */
const WIDE_HOLE = 152
const NARROW_HOLE = 114

interface RingsProps extends ChartProps {
  opacity: Moving
  scale: number
  /** Where there is only one kind of calls, the middle says which. */
  hasCaption?: boolean
}

export function Rings({ counts, onPress, opacity, scale, hasCaption }: RingsProps) {
  const texts = useTexts()
  const colors = colorsOfKinds(useTheme())
  const only = findOnlyKind(counts)
  const count = counts.in + counts.out
  const captions = { in: texts.DASHBOARD_INCOMING_NUMBER_TEXT, out: texts.DASHBOARD_OUTGOING_NUMBER_TEXT }

  return (
    <View style={styles.rings}>
      <Arcs size={2 * RINGS_RADIUS * scale} arcs={planArcs(counts, colors, scale)} />
      <View style={styles.centre}>
        <CenterInfo
          count={count}
          caption={only && hasCaption ? captions[only] : undefined}
          icon={only && hasCaption ? { name: kinds[only].icon, color: colors[only] } : undefined}
          diameter={(only ? WIDE_HOLE : NARROW_HOLE) * scale}
          opacity={opacity}
          accessibilityLabel={`${only ? texts[kinds[only].caption] : texts.HISTORY_FILTER_ALL}, ${count}`}
          onPress={() => onPress(only ?? 'all')}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  rings: { alignItems: 'center', justifyContent: 'center' },
  centre: { position: 'absolute' },
})
