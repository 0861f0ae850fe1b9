import { useRef, useState } from 'react'
import { useTheme } from '@/theme/useTheme'
import { WhiteButton } from '../buttons/WhiteButton'
import { List } from '../lists/List'
import type { ListHandle } from '../lists/useListHandle'
import { UniversalRow } from '../rows/UniversalRow'
import { P } from '../texts/Typography'

const CALLS = 300_000
const CALLS_A_DAY = 40
const CALL_HEIGHT = 76
const DAY_HEIGHT = 50

type Row = { key: string; day: string } | { key: string; name: string; number: string; time: string }

const isDay = (row: Row) => 'day' in row

const rows: Row[] = Array.from({ length: CALLS }, (_, index) =>
  index % CALLS_A_DAY === 0
    ? { key: `day-${index}`, day: `Day ${index / CALLS_A_DAY + 1}` }
    : {
        key: `call-${index}`,
        name: `Client ${index}`,
        number: `+7 (926) 100-${String(index % 100).padStart(2, '0')}-00`,
        time: `${index % 24}:05`,
      },
)

export default function ListGroup() {
  const list = useRef<ListHandle>(null)
  const { colors } = useTheme()
  const [refreshing, setRefreshing] = useState(false)

  const refresh = () => {
    setRefreshing(true)
    setTimeout(setRefreshing, 1500, false)
  }

  return (
    <>
      <WhiteButton
        text="Jump to row 150 001"
        testID="list-jump"
        onPress={() => list.current?.scrollToKey('call-150001')}
      />
      <List
        ref={list}
        testID="list"
        data={rows}
        keyOf={row => row.key}
        isSticky={isDay}
        refreshing={refreshing}
        onRefresh={refresh}
        rowHeight={row => (isDay(row) ? DAY_HEIGHT : CALL_HEIGHT)}
        renderRow={row =>
          'day' in row ? (
            <P
              testID="list-row"
              bold
              left={16}
              style={{ height: DAY_HEIGHT, paddingTop: 14, backgroundColor: colors.BACKGROUND }}
            >
              {row.day}
            </P>
          ) : (
            <UniversalRow
              testID="list-row"
              leftIcon={{ name: 'call_type_incoming' }}
              leftText={row.name}
              leftSmallText={row.number}
              rightText={row.time}
              onPress={() => {}}
            />
          )
        }
      />
    </>
  )
}
