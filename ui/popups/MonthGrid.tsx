import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { endOfMonth, formatDate, startOfDay } from '@/core/utils/dates'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import { getWeeks, type Days } from './pickDays'

interface MonthGridProps {
  /** The first day of the month. */
  month: Date
  /** The midnight that today began with. */
  today: number
  /** Nothing when it lies outside of this month. */
  selection?: Days
  onPick: (day: Date) => void
}

/** The days of one month; the selected ones lie on a band of colour. */
export const MonthGrid = memo(function MonthGrid({ month, today, selection, onPick }: MonthGridProps) {
  const styles = useStyles(makeStyles)
  return getWeeks(month).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((date, column) =>
        date ? (
          <Day key={column} date={date} today={today} column={column} selection={selection} onPick={onPick} />
        ) : (
          <View key={column} style={styles.cell} />
        ),
      )}
    </View>
  ))
})

interface DayProps extends Omit<MonthGridProps, 'month'> {
  date: Date
  column: number
}

function Day({ date, today, column, selection, onPick }: DayProps) {
  const styles = useStyles(makeStyles)
  const isFuture = date.getTime() > today
  const isSelected = !!selection && date >= selection.from && date <= selection.to
  const isFirst = isSelected && date.getTime() === selection.from.getTime()
  const isLast = isSelected && date.getTime() === startOfDay(selection.to).getTime()

  return (
    <Pressable
      role="checkbox"
      aria-label={formatDate([date, date])}
      aria-checked={isSelected}
      disabled={isFuture}
      testID={`day_${date.getMonth() + 1}_${date.getDate()}`}
      onPress={() => onPick(date)}
      style={[styles.cell, isSelected && styles.selected, isFirst && styles.first, isLast && styles.last]}
    >
      {isSelected && !isFirst && <LeftEnd date={date} column={column} />}
      {isSelected && !isLast && <RightEnd date={date} column={column} />}
      <Text
        {...limitText(1.5)}
        style={[
          styles.number,
          date.getTime() === today && styles.today,
          isSelected && styles.numberSelected,
          isFuture && styles.numberOff,
        ]}
      >
        {date.getDate()}
      </Text>
    </Pressable>
  )
}

interface EndProps {
  date: Date
  column: number
}

/** The band goes on: to the screen's edge within a month, with a wave into the month before. */
function LeftEnd({ date, column }: EndProps) {
  const styles = useStyles(makeStyles)
  if (date.getDate() === 1) return <IconBLK {...styles.wave} name="bg_wave_lf" style={styles.leftWave} />
  return column === 0 ? <View style={[styles.strip, styles.leftStrip]} /> : null
}

function RightEnd({ date, column }: EndProps) {
  const styles = useStyles(makeStyles)
  const isLastOfMonth = date.getDate() === endOfMonth(date).getDate()
  if (isLastOfMonth) return <IconBLK {...styles.wave} name="bg_wave_rt" style={styles.rightWave} />
  return column === 6 ? <View style={[styles.strip, styles.rightStrip]} /> : null
}

const makeStyles = ({ colors, constants, DatePicker }: Theme) => {
  const theme = DatePicker.calendar
  const side = constants.containerPadding
  const waveWidth = 0.2 * theme.calendarHeight

  return {
    wave: { color: theme.selectedItemBackgroundColor, size: { width: waveWidth, height: theme.calendarHeight } },
    ...StyleSheet.create({
      week: { flexDirection: 'row', marginVertical: 3.5, marginHorizontal: side },
      cell: { flex: 1, height: theme.calendarHeight, alignItems: 'center', justifyContent: 'center' },
      selected: { backgroundColor: theme.selectedItemBackgroundColor },
      first: { borderTopLeftRadius: theme.borderRadius, borderBottomLeftRadius: theme.borderRadius },
      last: { borderTopRightRadius: theme.borderRadius, borderBottomRightRadius: theme.borderRadius },

      strip: {
        position: 'absolute',
        top: 0,
        bottom: 0,
        width: side,
        backgroundColor: theme.selectedItemBackgroundColor,
      },
      leftStrip: { left: -side },
      rightStrip: { right: -side },
      // They lie a little under the cell, so that no gap shows between them.
      leftWave: { position: 'absolute', top: 0, left: 1 - waveWidth },
      rightWave: { position: 'absolute', top: 0, right: 1 - waveWidth },

      number: { ...constants.fontNormal, color: theme.defaultItemTextColor, fontSize: constants.fonSize16 },
      today: { ...constants.fontBold, color: colors.MAIN },
      numberSelected: { color: theme.selectedItemTextColor },
      numberOff: { color: theme.disabledItemTextColor },
    }),
  }
}
