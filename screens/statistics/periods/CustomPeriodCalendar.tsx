import type { DateRange } from '@/core/filters/historyFilters'
import { PeriodCalendar } from '@/ui/popups/PeriodCalendar'

export interface CustomPeriodCalendarProps {
  /** What is chosen at first. */
  range?: DateRange
  /** Gets the chosen days. It closes the calendar. */
  onApply: (range: DateRange) => void
}

/** Chooses any days for whoever has opened it. */
export const CustomPeriodCalendar = (props: CustomPeriodCalendarProps) => <PeriodCalendar {...props} />
