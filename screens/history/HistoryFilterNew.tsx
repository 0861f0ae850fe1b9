import { memo, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { useNumberNames } from '@/core/company/useNumberNames'
import { viaText } from '@/core/company/viaText'
import type { HistoryCallType, HistoryInterval } from '@/core/filters/historyFilters'
import type { CallCounts } from '@/core/requests/history'
import { SceneRouter } from '@/core/router'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { russianDeclension } from '@/core/utils/format'
import { isIos } from '@/platform/look'
import type { PressPlace } from '@/platform/press/types'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { countCalls } from './callRows'
import { openPeriods } from './openPeriods'
import type { PageFilter } from './pageFilter'
import { formatHistoryInterval, timeArray } from './periods'

interface HistoryFilterNewProps {
  page: HistoryPageType
  filter: PageFilter
  /** The days that the listed calls are from. */
  htime: HistoryInterval
  counts?: CallCounts
}

/** Says which calls are listed, and leads to the choice of others. */
export const HistoryFilterNew = memo(function HistoryFilterNew({ page, filter, htime, counts }: HistoryFilterNewProps) {
  const { readNumber } = useNumberNames(page !== HISTORY_TYPE_INTERNAL)
  const [isChoosing, setChoosing] = useState(false)
  const { htype } = filter
  const { text, smallText } = describeFilter(page, filter, readNumber)

  function choosePeriod(place: PressPlace) {
    analyticsEvent('f2_history_period_open')
    openPeriods(page, htime, place, { onOpen: () => setChoosing(true), onClose: () => setChoosing(false) })
  }

  function openFilter() {
    SceneRouter.open('historyFilter', { page })
    analyticsEvent('f2_history_filters')
  }

  return (
    <ShadowBlock paddingBottom={20}>
      <UniversalRow
        leftText={currentTexts[timeArray[htime.period]] + countCallsByType(htype, counts)}
        leftSmallText={formatHistoryInterval(htime)}
        rightIcon={{ name: 'triangle_down' }}
        selected={isChoosing}
        withAnimation={!isIos}
        testID="history_period"
        onPress={choosePeriod}
      />
      <UniversalRow
        leftText={text}
        leftSmallText={smallText}
        leftIcon={{ name: 'filter' }}
        isStatusOn={text !== currentTexts.HISTORY_FILTER_DEFAULT}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        nextSceneKey="historyFilter"
        disableBottomLine
        testID="history_filters"
        onPress={openFilter}
      />
    </ShadowBlock>
  )
})

/** " (12 calls)" */
export function countCallsByType(htype: HistoryCallType, counts?: CallCounts) {
  const count = countCalls(htype, counts) ?? 0
  return count > 0 ? ` (${count} ${russianDeclension(currentTexts.callsTitle, count)})` : ''
}

const directionArray: Partial<Record<HistoryCallType, TextKey>> = {
  in: 'HISTORY_FILTER_INCOMING',
  missed: 'HISTORY_FILTER_MISSED',
  out: 'HISTORY_FILTER_OUTGOING',
  inner: 'HISTORY_INTERNAL_SUCCESS_CALLS',
  noanswer: 'HISTORY_INTERNAL_MISSED_CALLS',
}

/** Names the one filter that is set, or counts them. */
function describeFilter(page: HistoryPageType, filter: PageFilter, readNumber: (digits: string) => string) {
  const { htype, via, emotion, onlyFavorite } = filter
  const texts = currentTexts
  const isInternal = page === HISTORY_TYPE_INTERNAL
  const direction = directionArray[htype]
  const numbers = isInternal ? [] : (via.numbers ?? [])
  const hasVia = isInternal ? !!(via.name && via.id) : numbers.length > 0

  const set = [
    direction && texts[direction],
    hasVia && (isInternal ? via.name : viaText(via, readNumber, via.tnns)),
    emotion && texts.EMOTION_CALLS,
    onlyFavorite && texts.FAVORITE_CALLS,
  ].filter(Boolean)
  const text = set.length > 1 ? `${set.length} ${texts.SEVERAL_FILTER}` : set[0] || texts.HISTORY_FILTER_DEFAULT
  if (!hasVia || direction) return { text }

  const [number, ...others] = numbers
  const ownName = number && others.length === 0 && !via.name ? via.tnns?.[number] : undefined
  const smallText = isInternal ? texts.GROUP : texts.HISTORY_FILTER_VIA
  return { text, smallText: ownName ? `${smallText} ${viaText(via, readNumber)}` : smallText }
}
