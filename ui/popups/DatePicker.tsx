import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useToday } from '@/core/loading/useToday'
import type { DateValue } from '@/core/utils/dates'
import { isIos } from '@/platform/look'
import { limitText } from '@/platform/styles'
import { VirtualList } from '@/platform/virtualList'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { SectionHeader } from '../lists/SectionHeader'
import { BlurredBackground } from '../surfaces/BlurredBackground'
import { useScreenSize } from '../useScreenSize'
import { MonthGrid } from './MonthGrid'
import { getWeeks, listMonths, pickDay, pickMonth, startWith, touches, type Days } from './pickDays'

const WEEK_DAYS: readonly TextKey[] = [
  'DATEPICKER_MONDAY',
  'DATEPICKER_TUESDAY',
  'DATEPICKER_WEDNESDAY',
  'DATEPICKER_THURSDAY',
  'DATEPICKER_FRIDAY',
  'DATEPICKER_SATURDAY',
  'DATEPICKER_SUNDAY',
]

const MONTHS: readonly TextKey[] = [
  'DATEPICKER_JANUARY',
  'DATEPICKER_FEBRUARY',
  'DATEPICKER_MARCH',
  'DATEPICKER_APRIL',
  'DATEPICKER_MAY',
  'DATEPICKER_JUNE',
  'DATEPICKER_JULE',
  'DATEPICKER_AUGUST',
  'DATEPICKER_SEPTEMBER',
  'DATEPICKER_OCTOBER',
  'DATEPICKER_NOVEMBER',
  'DATEPICKER_DECEMBER',
]

const CAPTIONS_HEIGHT = 40
const TITLE_HEIGHT = 68
const WEEK_GAP = 7

interface DatePickerProps {
  /** Days that the exchange keeps calls: older months are not offered. */
  rec_exp?: number
  /** What is selected at first; today unless given. */
  from?: DateValue | null
  to?: DateValue | null
  /** Told after each tap, not of the first selection. */
  onSelect: (days: Days) => void
  /** Room below the newest month for the host's button. */
  paddingBottom?: number
}

/** Picks a day or a range of days in the past. It fills a screen, whose header lies over it. */
export function DatePicker({ rec_exp, from, to, onSelect, paddingBottom }: DatePickerProps) {
  const texts = useTexts()
  const { MainHeader, DatePicker: theme } = useTheme()
  const { headerPadding, fontScale } = useScreenSize()
  const today = useToday()
  const [months] = useState(() => listMonths(rec_exp))
  const [selection, setSelection] = useState(() => startWith(from, to))
  const paddingTop = headerPadding + MainHeader.height + CAPTIONS_HEIGHT

  function select(days: Days) {
    setSelection(days)
    onSelect(days)
  }

  // The months keep the same function, so that a tap redraws only those whose selection has changed.
  const pick = useRef<(day: Date) => void>(undefined)
  useEffect(() => {
    pick.current = day => select(pickDay(selection, day))
  })
  const onPick = useCallback((day: Date) => pick.current?.(day), [])

  const monthNames = MONTHS.map(key => texts[key])
  const heightOf = (month: Date) => TITLE_HEIGHT + getWeeks(month).length * (theme.calendar.calendarHeight + WEEK_GAP)

  return (
    <View style={FILL}>
      <VirtualList
        data={months}
        keyExtractor={month => String(month.getTime())}
        renderItem={({ item: month }) => (
          <>
            <SectionHeader
              onlyTitle={`${monthNames[month.getMonth()]} ${month.getFullYear()}`}
              onPress={() => select(pickMonth(month))}
              testID={`month_${month.getMonth() + 1}`}
              disableBottomLine
            />
            <MonthGrid
              month={month}
              today={today}
              selection={touches(selection, month) ? selection : undefined}
              onPick={onPick}
            />
          </>
        )}
        recycleItems
        extraData={[selection, today]}
        getFixedItemSize={fontScale === 1 ? heightOf : undefined}
        estimatedItemSize={350}
        initialScrollAtEnd
        contentContainerStyle={{ paddingTop, paddingBottom }}
        style={FILL}
      />
      <WeekDays paddingTop={headerPadding + MainHeader.height} />
    </View>
  )
}

/** The names of the days, over the months that scroll below. */
function WeekDays({ paddingTop }: { paddingTop: number }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { colors, DatePicker: theme } = useTheme()
  return (
    <View style={[styles.header, { paddingTop }]}>
      {isIos && theme.header.enabledIosBlur ? (
        <BlurredBackground color={colors.BACKGROUND} />
      ) : (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.BACKGROUND }]} />
      )}
      <View style={styles.captions}>
        {WEEK_DAYS.map((key, column) => (
          <Text key={key} numberOfLines={1} {...limitText(1.2)} style={[styles.caption, column > 4 && styles.dayOff]}>
            {texts[key]}
          </Text>
        ))}
      </View>
    </View>
  )
}

/** Goes to a plain element in a browser, so it must be a plain record. */
const FILL = { flex: 1 }

const makeStyles = ({ colors, constants, MainHeader, DatePicker: { header } }: Theme) =>
  StyleSheet.create({
    header: { position: 'absolute', top: 0, left: 0, right: 0 },
    captions: {
      height: CAPTIONS_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: constants.containerPadding,
      borderColor: MainHeader.borderColor,
      borderTopWidth: header.enabledTopLine ? 1 : 0,
      borderBottomWidth: 1,
    },
    caption: {
      ...constants.fontBold,
      flex: 1,
      color: colors.TEXT,
      fontSize: header.fonsSize,
      lineHeight: 20,
      textAlign: 'center',
    },
    dayOff: { color: header.dayOffColor },
  })
