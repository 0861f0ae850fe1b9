import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { CallRecord } from '@/core/requests/history'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { getTime, toDomainTime } from '@/core/utils/dates'
import { lightTick } from '@/platform/haptics'
import { isIos } from '@/platform/look'
import type { PressPlace } from '@/platform/press/types'
import { currentTexts } from '@/texts/table'
import { useStyles, useTheme } from '@/theme/useTheme'
import { createSingleClick } from '@/ui/buttons/useSingleClick'
import { IconBLK } from '@/ui/icons/IconBLK'
import type { Icon } from '@/ui/icons/icons'
import { RowFrame } from '@/ui/rows/RowFrame'
import { makeRowStyles, staysWhole, useIconSlots } from '@/ui/rows/rowStyles'
import type { UniversalRowProps } from '@/ui/rows/universalRowProps'
import { Bookmark, NoteMark } from '@/ui/rows/UniversalRowSides'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { HighlightedText } from '@/ui/texts/HighlightedText'
import { getCallTitle } from './card/callRecording'
import { getCallIcon, getParties } from './getCallInfo'
import type { Names } from './useNames'

export interface HistoryRowProps {
  call: CallRecord
  page: HistoryPageType
  names: Names
  tzo?: number
  searchValue?: string
  isFavorite: boolean
  hasNote: boolean
  isFirstOfDay: boolean
  /** Its texts stay in a line each. */
  isLow: boolean
  onPress: (call: CallRecord) => void
  /** `row`: what the row shows, to be drawn again beside its menu. */
  onLongPress: (call: CallRecord, place: PressPlace, row: UniversalRowProps) => void
}

/** Of the calls only: whoever has just chosen a period may open one at once. */
const { singleClick } = createSingleClick()

/** One call in the list. There are thousands of them: it has few elements, and is drawn again only when it changes. */
export const HistoryRow = memo(function HistoryRow(props: HistoryRowProps) {
  const { call, searchValue, isFirstOfDay, isLow, onPress, onLongPress } = props
  const rowStyles = useStyles(makeRowStyles)
  const slots = useIconSlots()
  const theme = useTheme()
  const row = describeCall(props)
  const { leftText, leftSmallText, leftIcon, rightText } = row

  return (
    <>
      {!isFirstOfDay && <HorisontalLine leftRightMargin />}
      <RowFrame
        singleClick={singleClick}
        nextSceneKey="historyCard"
        accessibilityLabel={readCall(props, row)}
        testID="call"
        onPress={() => onPress(call)}
        onLongPress={place => {
          lightTick()
          onLongPress(call, place, row)
        }}
        disableBottomLine
      >
        <View style={staysWhole(leftText, slots.hasBigTexts) ? styles.wrappedLine : styles.line}>
          <HighlightedText
            text={leftText}
            search={searchValue}
            isPhone
            numberOfLines={isLow ? 1 : 2}
            style={rowStyles.text}
          />
          {call.emotion ? <IconBLK {...emotional} style={styles.emotional} /> : null}
          <Text style={[rowStyles.text, styles.time]}>{rightText}</Text>
        </View>
        <View style={styles.smallLine}>
          <IconBLK
            name={row.withArrowOut ? arrows.out : arrows.in}
            size={15}
            color={theme.UniversalRow.smallTextColor}
          />
          <HighlightedText
            text={leftSmallText}
            search={searchValue}
            numberOfLines={isLow ? 1 : undefined}
            style={rowStyles.smallText}
          />
        </View>
        <IconBLK {...leftIcon} style={slots.leftSlot} />
        <IconBLK name="angle_right" color="MIST15" style={slots.rightSlot} />
        {row.bookmark && <Bookmark />}
        {row.hasNote && <NoteMark />}
      </RowFrame>
    </>
  )
})

/** Without the line above it. */
export const LOW_HEIGHT = 75

/** What a row keeps for its icons, its time and the free space at its sides. */
const ICONS_ROOM = 112
const TIME_ROOM = 85
const ARROW_ROOM = 20

/** Whether both texts of a call surely fit on a line each: then the list need not measure the row. */
export function isLowRow({ call, page, names }: Pick<HistoryRowProps, 'call' | 'page' | 'names'>, width: number) {
  const { client, contactName = client, user, dest = '' } = getParties(call, page, names)
  const room = width - ICONS_ROOM
  const roomBesideTime = room - TIME_ROOM - (call.emotion ? 30 : 0)
  return widthOf(contactName, 16) <= roomBesideTime && widthOf(`${user}${dest} · `, 12) + ARROW_ROOM <= room
}

/** At most: capitals and a few small letters are nearly as wide as they are high. */
const widthOf = (text: string, fontSize: number) => {
  const wide = text.match(WIDE)?.length ?? 0
  return fontSize * (0.95 * wide + 0.58 * (text.length - wide))
}

const WIDE = /[\p{Lu}mwжмшщыюф@—…]/gu

/** In the words of the common row, which draws it once more beside its menu. */
function describeCall({ call, page, names, tzo, isFavorite, hasNote }: HistoryRowProps) {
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
    hasNote,
  } satisfies UniversalRowProps
}

/** What the signs and colours of the row say to the eye is part of its sentence. */
function readCall({ call, page, isFavorite, hasNote }: HistoryRowProps, row: ReturnType<typeof describeCall>) {
  const kind = getCallTitle({ isInternal: page === HISTORY_TYPE_INTERNAL, callType: call.t })
  const marks = [
    isFavorite && currentTexts.FAVORITE_CALLS,
    call.emotion && currentTexts.EMOTION,
    hasNote && currentTexts.NOTE_TITLE,
  ]
  const texts = [kind && currentTexts[kind], row.leftText, row.rightText, row.leftSmallText, ...marks]
  return texts.filter(Boolean).join(', ')
}

const emotional: Icon = { name: 'emotional', color: 'ADDITIONAL_EMOTIONAL' }

const look = isIos ? 'ios' : 'android'
const arrows = { in: `call_arrow_right_${look}`, out: `call_arrow_left_${look}` } as const

const ICON_ROOM = 40

const line = { flexDirection: 'row', paddingHorizontal: ICON_ROOM } as const

const styles = StyleSheet.create({
  line,
  wrappedLine: { ...line, flexWrap: 'wrap' }, // the time goes below a number that it would break
  time: { flexGrow: 0, flexShrink: 0, marginLeft: 'auto', paddingLeft: 10 },
  // Its own rim is free enough: on a narrow screen the number needs the room.
  emotional: { margin: -4, marginRight: -8 },
  smallLine: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: ICON_ROOM },
})
