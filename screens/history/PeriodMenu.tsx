import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { HistoryInterval, HistoryPeriod } from '@/core/filters/historyFilters'
import { getHistoryFromToDate } from '@/core/filters/periods'
import { SceneRouter } from '@/core/router'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { PressPlace } from '@/platform/pressPlace/types'
import { currentTexts } from '@/texts/table'
import { DropDown } from '@/ui/DropDown'
import type { Icon } from '@/ui/icons'
import { UniversalRow } from '@/ui/UniversalRow'
import { useScreenSize } from '@/ui/useScreenSize'
import { changePageFilter } from './pageFilter'
import { listPeriods } from './periods'

const LINK = 'custom_link'

interface PeriodMenuProps {
  page: HistoryPageType
  chosen: HistoryInterval
  /** Of the row that it is laid over. */
  place: PressPlace
  onClose: () => void
}

/** The periods to choose from, laid over the filter bar. */
export function PeriodMenu({ page, chosen, place, onClose }: PeriodMenuProps) {
  const { headerPadding } = useScreenSize()
  const periods = listPeriods(chosen).map(([key, text]) => ({ key, text, testID: `period_${key}` }))
  const link = {
    key: LINK,
    text: currentTexts.HISTORY_FILTER_CUSTOM,
    rightIcon: angleRight,
    testID: `period_${LINK}`,
    onPress: () => {
      onClose()
      openCalendar(page)
    },
  } as const

  return (
    <DropDown
      items={[...periods, link]}
      selectedKey={chosen.period}
      topMargin={place.pageY - place.locationY - headerPadding}
      onSelect={key => key !== LINK && choosePeriod(page, key)}
      onCancel={() => analyticsEvent('f2_history_period_cancel')}
      onClose={onClose}
    />
  )
}

/** The same list as a popup, as the iOS look has it. */
export function openPeriodPopup(page: HistoryPageType, chosen: HistoryInterval, onClose: () => void) {
  const link = (
    <UniversalRow
      leftText={currentTexts.HISTORY_FILTER_CUSTOM}
      rightIcon={angleRight}
      disableBottomLine
      testID={`popup_row_${LINK}`}
      onPress={() => {
        SceneRouter.close(popup)
        openCalendar(page)
      }}
    />
  )
  const popup = SceneRouter.open('popupCheckList', {
    data: { ...Object.fromEntries(listPeriods(chosen)), [LINK]: link },
    selectedKey: chosen.period,
    selectedMethod: key => choosePeriod(page, key as HistoryPeriod),
    onClose,
    onCancel: () => analyticsEvent('f_history_period_cancel'),
  })
}

function choosePeriod(page: HistoryPageType, period: HistoryPeriod) {
  const range = getHistoryFromToDate(period)
  if (!range) return
  if (page === HISTORY_TYPE_INTERNAL) {
    analyticsEvent('int_history_period', 'period', period === 'this_month' ? 'month' : period)
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_PERIOD, { period })
  } else {
    analyticsEvent('f2_history_period', 'period', period)
    amplitudeEvent(ampEvents.HISTORY_PERIOD, { period })
  }
  changePageFilter(page, { htime: { ...range, period } })
}

function openCalendar(page: HistoryPageType) {
  const period = 'custom'
  if (page === HISTORY_TYPE_INTERNAL) {
    analyticsEvent('int_history_period', 'period', period)
    amplitudeEvent(ampEvents.HISTORY_INTERNAL_PERIOD, { period })
  } else amplitudeEvent(ampEvents.HISTORY_PERIOD, { period })
  SceneRouter.open('historyCalendar', { page })
}

const angleRight: Icon = { name: 'angle_right', color: 'MIST15' }
