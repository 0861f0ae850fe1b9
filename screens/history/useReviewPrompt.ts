import { useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { DAYS_BETWEEN_ESTIMATION } from '@/core/config/constants'
import { setNewDateEstimationActions } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { dateOlderThanNDays, filterOneInDay } from '@/core/utils/dates'
import { askForReview } from '@/platform/review'

const LISTENED_RECORDS = 2
const ACTIVE_DAYS = 8

/** Lets the store ask for a review once the user knows the app well; `occasion` changes when it may be time. */
export function useReviewPrompt(occasion: number | undefined) {
  useEffect(() => {
    if (isTime()) void ask()
  }, [occasion])
}

function isTime() {
  const { sessionSettings, settings } = store.getState()
  const wasAskedLately =
    !!settings.dateEstimation && dateOlderThanNDays(settings.dateEstimation, DAYS_BETWEEN_ESTIMATION)
  return (
    (sessionSettings.listenedRecords?.length ?? 0) >= LISTENED_RECORDS &&
    filterOneInDay(settings.dateActivityItems).length >= ACTIVE_DAYS &&
    !wasAskedLately
  )
}

async function ask() {
  if (!(await askForReview())) return
  analyticsEvent('feedback_open_rate')
  amplitudeEvent(ampEvents.HISTORY_RATE)
  setNewDateEstimationActions()
}
