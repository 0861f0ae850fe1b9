import { StyleSheet, View } from 'react-native'
import type { Moving } from '@/platform/motion/types'
import type { ChartProps } from './CircularChart'
import { LabelInfo, LabelInfoEmpty } from './LabelInfo'
import { placeLabels, type Kind, type Place } from './plan'

/** Labels below this line stand in a row, which makes the chart higher when their texts are long. */
const ROW_TOP = 251
/** Those above this line have the rings below them, not beside. */
const RINGS_TOP = 40

interface LabelsAroundProps extends ChartProps {
  opacity: Moving
  /** How far the labels keep from the sides. */
  inset: number
}

/** The labels in the corners that the rings leave free. */
export function LabelsAround({ counts, onPress, opacity, inset }: LabelsAroundProps) {
  const places = Object.entries(placeLabels(counts)) as [Kind, Place][]
  const isInRow = ({ top }: Place) => top >= ROW_TOP

  const isAbove = ({ top }: Place) => top < RINGS_TOP

  const draw = ([kind, { side }]: [Kind, Place]) => {
    const count = counts[kind]
    if (!count) return <LabelInfoEmpty kind={kind} side={side} />
    return <LabelInfo kind={kind} count={count} opacity={opacity} onPress={() => onPress(kind)} />
  }
  return (
    <>
      {places
        .filter(([, place]) => !isInRow(place))
        .map(entry => (
          <View
            key={entry[0]}
            style={[styles.label, isAbove(entry[1]) && styles.above, { top: entry[1].top, [entry[1].side]: inset }]}
          >
            {draw(entry)}
          </View>
        ))}
      <View style={[styles.row, { marginHorizontal: inset }]}>
        {places
          .filter(([, place]) => isInRow(place))
          .sort(([, a], [, b]) => a.side.localeCompare(b.side))
          .map(entry => (
            <View
              key={entry[0]}
              style={[styles.inRow, { marginTop: entry[1].top - ROW_TOP }, entry[1].side === 'right' && styles.atRight]}
            >
              {draw(entry)}
            </View>
          ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  label: { position: 'absolute', maxWidth: '50%' },
  above: { maxWidth: '65%' },
  row: { flexDirection: 'row', marginTop: ROW_TOP, pointerEvents: 'box-none' },
  inRow: { maxWidth: '50%' },
  atRight: { marginLeft: 'auto' },
})
