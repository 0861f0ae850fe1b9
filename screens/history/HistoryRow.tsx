import { memo } from 'react'
import type { CallRecord } from '@/core/requests/history'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { getTime, toDomainTime } from '@/core/utils/dates'
import type { PressPlace } from '@/platform/pressPlace/types'
import { HorisontalLine } from '@/ui/HorisontalLine'
import type { Icon } from '@/ui/icons'
import { UniversalRow } from '@/ui/UniversalRow'
import type { UniversalRowProps } from '@/ui/universalRowProps'
import { getCallIcon, getParties } from './getCallInfo'
import type { Names } from './useNames'

export interface HistoryRowProps {
  call: CallRecord
  page: HistoryPageType
  names: Names
  tzo?: number
  searchValue?: string
  isFavorite: boolean
  isFirstOfDay: boolean
  onPress: (call: CallRecord) => void
  /** `row`: what the row shows, to be drawn again beside its menu. */
  onLongPress: (call: CallRecord, place: PressPlace, row: UniversalRowProps) => void
}

/** One call in the list. */
export const HistoryRow = memo(function HistoryRow(props: HistoryRowProps) {
  const { call, searchValue, isFirstOfDay, onPress, onLongPress } = props
  const row = describeCall(props)
  return (
    <>
      {!isFirstOfDay && <HorisontalLine leftRightMargin />}
      <UniversalRow
        {...row}
        searchValue={searchValue}
        smallSearch
        rightIcon={angleRight}
        nextSceneKey="historyCard"
        disableBottomLine
        onPress={() => onPress(call)}
        onLongPress={place => onLongPress(call, place, row)}
        testID="call"
      />
    </>
  )
})

function describeCall({ call, page, names, tzo, isFavorite }: HistoryRowProps): UniversalRowProps {
  const isInternal = page === HISTORY_TYPE_INTERNAL
  const { client, contactName, user, dest } = getParties(call, page, names)
  const isOutgoing = call.t === 'out' || (call.t === 'noanswer' && !isInternal)
  return {
    leftText: contactName ?? client,
    leftTextLineSettings: { numberOfLines: 2 },
    leftSmallText: dest ? `${user} · ${dest}` : user,
    withArrowIn: !isOutgoing,
    withArrowOut: isOutgoing,
    leftIcon: getCallIcon(call, page),
    isPhone: true,
    rightText: getTime(toDomainTime(call.s, tzo)),
    rightTextWidth: 75, // "10:45 PM"
    iconFrontRightText: call.emotion ? emotional : undefined,
    bookmark: isFavorite,
  }
}

const angleRight: Icon = { name: 'angle_right', color: 'MIST15' }
const emotional: Icon = { name: 'emotional', color: 'ADDITIONAL_EMOTIONAL' }
