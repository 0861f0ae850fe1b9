import { SceneRouter, type SceneProps } from '@/core/router'
import { List } from '../lists/List'
import { UniversalRow } from '../rows/UniversalRow'
import { UniversalRowDouble } from '../rows/UniversalRowDouble'
import { PopupTitle } from '../texts/PopupTitle'

const CALLS = 5_000

type Call = SceneProps['historyCard']['propsCards'][number]

const makeCall = (index: number): Call => {
  const client = `+7 (926) 100-${String(index % 100).padStart(2, '0')}-00`
  const hasRecord = index % 3 !== 2
  return {
    id: index,
    uid: `call-${index}`,
    page: 'EXTERNAL',
    callType: 'in',
    date: `today, ${index % 24}:05`,
    dateFull: Date.now(),
    recordDuration: 8,
    audio: hasRecord ? `http://localhost:8090/sys/getfile/${index}` : undefined,
    isCallRecordsEnabled: true,
    isAnonymous: false,
    emotion: false,
    client: { tnPrint: client, tnFilter: client },
    user: { name: `Employee ${index % 12}` },
    rawData: { id: index, uid: `call-${index}`, s: '', t: 'in' },
  }
}

const calls = Array.from({ length: CALLS }, (_, index) => makeCall(index))

function SimpleCard({ call }: { call: Call }) {
  return (
    <>
      <PopupTitle leftIcon={{ name: 'call_type_incoming', color: 'INCOMING' }}>{`Call ${call.id}`}</PopupTitle>
      <UniversalRow leftIcon={{ name: 'calendar' }} leftText={call.date} leftSmallText="Date" />
      <UniversalRow leftIcon={{ name: 'client' }} leftText={call.client.tnPrint} leftSmallText="Customer" />
      <UniversalRow leftIcon={{ name: 'manager' }} leftText={call.user.name} leftSmallText="Call received" />
      <UniversalRowDouble
        leftIcon={{ name: 'waiting' }}
        leftText="0:05"
        leftSmallText="Waiting"
        rightText="0:48"
        rightSmallText="Duration"
      />
    </>
  )
}

const openCards = (call: Call) =>
  SceneRouter.open('historyCard', {
    name: 'Calls',
    propsCards: calls,
    countCard: calls.indexOf(call),
    isCallRecordsEnabled: true,
    content: shown => <SimpleCard call={shown} />,
    onShare: () => {},
  })

/** A long list; each of its rows opens the sheet at its own card. */
export default function CardsGroup() {
  return (
    <List
      testID="calls"
      data={calls}
      keyOf={call => call.uid}
      rowHeight={76}
      renderRow={call => (
        <UniversalRow
          leftIcon={{ name: 'call_type_incoming' }}
          leftText={call.client.tnPrint}
          leftSmallText={call.user.name}
          rightText={`${call.id}`}
          testID={`call-${call.id}`}
          onPress={() => openCards(call)}
        />
      )}
    />
  )
}
