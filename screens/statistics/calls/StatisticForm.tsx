import { BlurView } from 'expo-blur'
import { StyleSheet, Text, View } from 'react-native'
import {
  STATISTIC_CALLS_DIRECTION_ALL,
  STATISTIC_CALLS_DIRECTION_INCOMING,
  STATISTIC_CALLS_DIRECTION_MISSED,
  STATISTIC_CALLS_DIRECTION_OUTGOING,
  type CallsDirection,
} from '@/core/filters/statisticFilters'
import { isIos } from '@/platform/look'
import { useReduceTransparency } from '@/platform/reduceTransparency'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import type { Slot } from './slots'

const kinds = {
  incoming: { icon: 'call_type_incoming', color: 'INCOMING', name: 'STATISTIC_CALLS_DIRECTION_INCOMING' },
  missed: { icon: 'call_type_missed', color: 'MISSED', name: 'STATISTIC_CALLS_CHART_POPUP_MISSSED' },
  outgoing: { icon: 'call_type_outgoing', color: 'OUTGOING', name: 'STATISTIC_CALLS_CHART_POPUP_OUTGOING' },
} as const satisfies Record<string, { name: TextKey; [look: string]: string }>

type Kind = keyof typeof kinds

const shownKinds: Record<CallsDirection, readonly Kind[]> = {
  [STATISTIC_CALLS_DIRECTION_ALL]: ['incoming', 'missed', 'outgoing'],
  [STATISTIC_CALLS_DIRECTION_INCOMING]: ['incoming', 'missed'],
  [STATISTIC_CALLS_DIRECTION_MISSED]: ['missed'],
  [STATISTIC_CALLS_DIRECTION_OUTGOING]: ['outgoing'],
}

/** The counts of a bar for a screen reader: "Incoming 12, Missed 3". */
export const readCounts = (slot: Slot, direction: CallsDirection, texts: Record<TextKey, string>) =>
  shownKinds[direction].map(kind => `${texts[kinds[kind].name]} ${slot[kind]}`).join(', ')

interface StatisticFormProps {
  title: string
  slot: Slot
  direction: CallsDirection
}

/** The counts of the bar under the finger. It covers the foot of its container, where the finger hides nothing. */
export function StatisticForm({ title, slot, direction }: StatisticFormProps) {
  const { StatisticForm: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const isSolid = useReduceTransparency()
  const shown = shownKinds[direction]
  return (
    <View aria-hidden testID="bar_counts" style={styles.form}>
      {isIos && isSolid && <View style={[StyleSheet.absoluteFill, styles.white]} />}
      {isIos && !isSolid && (
        <BlurView tint={theme.blur.type} intensity={10 * theme.blur.amount} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.ground}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.cells}>
          {shown.map((kind, index) => (
            <Cell
              key={kind}
              kind={kind}
              count={slot[kind]}
              hasName={shown.length === 1}
              isLast={index === shown.length - 1}
            />
          ))}
        </View>
      </View>
    </View>
  )
}

function Cell({ kind, count, hasName, isLast }: { kind: Kind; count: number; hasName: boolean; isLast: boolean }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { icon, color, name } = kinds[kind]
  return (
    <View style={[styles.cell, !isLast && styles.divider]}>
      <View style={styles.name}>
        <IconBLK name={icon} size={30} color={count ? color : 'MIST30'} style={styles.icon} />
        {hasName && <Text style={styles.text}>{texts[name]}</Text>}
      </View>
      <Text style={[styles.text, !count && styles.none]}>{count}</Text>
    </View>
  )
}

const makeStyles = ({ constants, colors, StatisticForm: theme }: Theme) => {
  const text = { color: theme.color, fontSize: theme.fontSize, lineHeight: theme.lineHeight }
  return StyleSheet.create({
    form: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      zIndex: 1,
      borderRadius: theme.borderRadius,
      overflow: 'hidden',
    },
    white: { backgroundColor: colors.WHITE },
    ground: { backgroundColor: theme.backgroundColor },
    title: { ...text, ...constants.fontBold, paddingVertical: constants.contentPadding, textAlign: 'center' },
    cells: { flexDirection: 'row' },
    cell: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: constants.contentPadding + 1,
      paddingHorizontal: constants.containerPadding,
      borderTopWidth: 1,
      borderColor: theme.borderColor,
    },
    divider: { borderRightWidth: 1 },
    name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    icon: { marginVertical: -4 },
    text: { ...text, ...constants.fontNormal, flexShrink: 1 },
    none: { color: theme.colorDisable },
  })
}
