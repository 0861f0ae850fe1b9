import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TIME_CUSTOM, type DateRange } from '@/core/filters/historyFilters'
import { refreshHistoryInterval } from '@/core/filters/periods'
import { useScene } from '@/core/router/scene'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { ButtonBLK } from '@/ui/ButtonBLK'
import { LeftBackButton } from '@/ui/LeftBackButton'
import { MainHeader } from '@/ui/MainHeader'
import { DatePicker } from '@/ui/popups/DatePicker'
import { useScreenSize } from '@/ui/useScreenSize'
import { changePageFilter, usePageFilter } from '../pageFilter'

const NARROW = 375

/** Chooses any days as the period of a page. */
export function HistoryCustomPeriodCalendar({ page }: { page: HistoryPageType }) {
  const texts = useTexts()
  const scene = useScene()
  const { width } = useScreenSize()
  const { htime } = usePageFilter(page)
  const [{ dateFrom, dateTo }, choose] = useState<DateRange>(() => refreshHistoryInterval(htime))
  const recExp = useAppSelector(state => state.login.rec_exp)

  function apply() {
    const isOneDay = dateFrom.toDateString() === dateTo.toDateString()
    analyticsEvent('f_history_period', 'period', isOneDay ? 'custom_day' : 'custom_period')
    changePageFilter(page, { htime: { period: HISTORY_TIME_CUSTOM, dateFrom, dateTo } })
    scene.close()
  }

  return (
    <View style={styles.screen}>
      <DatePicker
        from={dateFrom}
        to={dateTo}
        rec_exp={recExp}
        paddingBottom={100}
        onSelect={({ from, to }) => choose({ dateFrom: from, dateTo: to })}
      />
      <ButtonBLK
        isDefault
        absolute
        isHideTabBar
        title={texts.HISTORY_FILTER_CUSTOM_SAVE}
        style={styles.button}
        testID="show_calls"
        onPress={apply}
      />
      <MainHeader
        disableBottomLine
        title={width < NARROW ? texts.HISTORY_FILTER_CUSTOM_SHRINK : texts.HISTORY_FILTER_CUSTOM}
        leftIcon={<LeftBackButton title={texts.CANCEL} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, button: { alignSelf: 'center' } })
