import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DateRange } from '@/core/filters/historyFilters'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { ButtonBLK } from '../buttons/ButtonBLK'
import { LeftBackButton } from '../pages/LeftBackButton'
import { MainHeader } from '../pages/MainHeader'
import { useScreenSize } from '../useScreenSize'
import { DatePicker } from './DatePicker'

const NARROW = 375

interface PeriodCalendarProps {
  /** The days that are chosen at first. Without any the user has to pick some. */
  range?: DateRange
  onApply: (range: DateRange) => void
}

/** The whole screen on which any days are chosen as a period. */
export function PeriodCalendar({ range, onApply }: PeriodCalendarProps) {
  const texts = useTexts()
  const { width } = useScreenSize()
  const [chosen, choose] = useState(range)
  const recExp = useAppSelector(state => state.login.rec_exp)

  return (
    <View style={styles.screen}>
      <MainHeader
        disableBottomLine
        title={width < NARROW ? texts.HISTORY_FILTER_CUSTOM_SHRINK : texts.HISTORY_FILTER_CUSTOM}
        leftIcon={<LeftBackButton title={texts.CANCEL} />}
      />
      <DatePicker
        from={range?.dateFrom}
        to={range?.dateTo}
        rec_exp={recExp}
        paddingBottom={100}
        onSelect={({ from, to }) => choose({ dateFrom: from, dateTo: to })}
      />
      <ButtonBLK
        isDefault
        absolute
        isHideTabBar
        title={texts.HISTORY_FILTER_CUSTOM_SAVE}
        disabled={!chosen}
        style={styles.button}
        testID="show_calls"
        onPress={() => chosen && onApply(chosen)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, button: { alignSelf: 'center' } })
