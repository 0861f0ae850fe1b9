/*
 * Shows two quantities above a bar split in their proportion, with a title under each end. The
 * printed values and percentages come ready from the caller, while the bar works out its own share
 * from the raw values. The printed figures can therefore be rounded or hidden without changing the
 * bar.
 */
import { StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

/** The two parts leave this share of the width between them. */
const GAP = 0.005

interface LeftRightPercentLineProps {
  leftTitle: string
  rightTitle: string
  leftColor: string
  rightColor: string
  leftValue: number
  rightValue: number
  /** As they are printed; the line has shares of its own. */
  leftPercent: number
  rightPercent: number
  leftValueFormatted: string
  rightValueFormatted: string
}

/** Two quantities as parts of one line. */
export function LeftRightPercentLine(props: LeftRightPercentLineProps) {
  // `rightValue` is needed twice: for the bar, and to hide the right percentage when there is
  // nothing on the right.
  const { leftPercent, rightPercent, rightValue } = props
  const styles = useStyles(makeStyles)
  // Fractions are cut off first, so a value of 0.6 counts as nothing in the bar.
  const share = findLeftShare(Math.trunc(props.leftValue), Math.trunc(rightValue))
  // Both parts shrink by the same factor: shares of 60 and 40 become 59.7% and 39.8%. The 0.5%
  // left over turns into the gap, as the line spreads its parts to both ends.
  const widthOf = (percent: number) => `${percent * (1 - GAP)}%` as const
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.value}>
          {props.leftValueFormatted} {leftPercent > 0 && `(${leftPercent}%)`}
        </Text>
        <Text style={styles.value}>
          {props.rightValueFormatted} {rightPercent > 0 && rightValue > 0 && `(${rightPercent}%)`}
        </Text>
      </View>
      <View style={[styles.row, styles.line]}>
        <View style={[styles.part, { width: widthOf(share), backgroundColor: props.leftColor }]} />
        <View style={[styles.part, { width: widthOf(100 - share), backgroundColor: props.rightColor }]} />
      </View>
      <View style={styles.row}>
        <Text style={styles.title}>{props.leftTitle}</Text>
        <Text style={[styles.title, styles.atRight]}>{props.rightTitle}</Text>
      </View>
    </View>
  )
}

/**
 * Gives a whole number from 0 to 100; the right part is the rest. For 3 and 1 it is 75. With
 * nothing on the left it is 0, even if the right is empty too, so two zeros draw the whole bar in
 * the right colour.
 */
function findLeftShare(left: number, right: number) {
  if (left <= 0) return 0
  // `left` is above 0 here, so the sum can't be 0.
  return right > 0 ? Math.round((100 * left) / (left + right)) : 100
}

/**
 * `line` is applied after `row` and must reset its gap of 10, or the two parts would get more
 * space between them than the share set aside.
 */
const makeStyles = ({ constants, LeftRightPercentLine: theme }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
    value: {
      ...constants.fontNormal,
      marginBottom: 5,
      color: theme.textColor,
      fontSize: theme.textSize,
      lineHeight: 22,
    },
    line: { gap: 0, marginTop: 5, marginBottom: 10 },
    part: { height: theme.lineHeight, borderRadius: theme.borderRadius },
    title: { ...constants.fontNormal, flexShrink: 1, color: theme.subTextColor, fontSize: theme.subTextSize },
    atRight: { textAlign: 'right' },
  })
