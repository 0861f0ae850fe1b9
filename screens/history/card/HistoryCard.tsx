import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { useAppSelector } from '@/core/store/store'
import { formatWait } from '@/core/utils/dates'
import { capitalize } from '@/core/utils/format'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { UniversalRowDouble } from '@/ui/rows/UniversalRowDouble'
import { HorisontalLine, HorisontalLineWithIcon } from '@/ui/surfaces/HorisontalLine'
import type { CallInfo } from '../types'
import { getEmployeeCaption, getEmployeeIcon, isOutgoing } from './callWords'
import { CardTitle } from './CardTitle'
import { canHaveNote, openNote, useNote } from './notes'
import { hasEmployee, showClientCalls, showEmployeeCalls } from './showCalls'
import { SimpleUniversalRow } from './SimpleUniversalRow'

interface CardProps {
  call: CallInfo
}

/** The card of one call: who has called whom, through which number, and for how long. */
export function HistoryCard({ call }: CardProps) {
  const texts = useTexts()
  const isLimited = useAppSelector(state => state.login.role === 'r')
  const hasEmployeeRow = !isLimited && call.page !== HISTORY_TYPE_MY_CALLS

  return (
    <>
      <CardTitle call={call} />
      {isIos && <HorisontalLine leftRightMargin />}
      <SimpleUniversalRow
        leftText={capitalize(call.date)}
        leftSmallText={texts.HISTORY_CARD_DATE}
        leftIcon={{ name: 'calendar' }}
        analyticsEvent={() => reportClick('data')}
      />
      <HorisontalLine leftRightMargin />
      <Note call={call} />
      {call.isInternal ? <Caller call={call} /> : <Client call={call} />}
      <Arrow isUp={isOutgoing(call)} />
      {!call.isInternal && <CompanyNumber call={call} />}
      {!call.isInternal && hasEmployeeRow && <Arrow isUp={isOutgoing(call)} />}
      {hasEmployeeRow && <Employee call={call} />}
      <HorisontalLine leftRightMargin />
      <UniversalRowDouble
        leftText={formatWait(call.waiting ?? 0)}
        leftSmallText={texts.HISTORY_CARD_WAIT}
        leftIcon={{ name: 'waiting' }}
        rightText={formatWait(call.duration ?? 0)}
        rightSmallText={texts.HISTORY_CARD_DURATION}
        logOne={() => reportClick('expectation')}
        logTwo={() => reportClick('duration')}
        disableBottomLine
      />
    </>
  )
}

/** Leads to where it can be changed. */
function Note({ call }: CardProps) {
  const texts = useTexts()
  const note = useNote(call)
  if (!note || !canHaveNote(call)) return null
  return (
    <>
      <UniversalRow
        leftText={note}
        leftSmallText={texts.NOTE_TITLE}
        leftIcon={{ name: 'comment' }}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        disableBottomLine
        testID="card_note"
        onPress={() => openNote(call)}
      />
      <HorisontalLine leftRightMargin />
    </>
  )
}

function Client({ call }: CardProps) {
  const texts = useTexts()
  const { client, contactName, isAnonymous } = call

  function showCalls() {
    amplitudeEvent(ampEvents.HISTORY_CARD_CLIENT)
    analyticsEvent('telnum_history_card')
    showClientCalls(call)
  }

  return (
    <SimpleUniversalRow
      leftText={contactName ?? client.tnPrint}
      leftTextLineSettings={{ numberOfLines: 2 }}
      leftSmallText={[texts.HISTORY_CARD_CLIENT, contactName && client.tnPrint].filter(Boolean).join(' · ')}
      leftIcon={{ name: 'client' }}
      onPress={isAnonymous ? undefined : showCalls}
      testID="card_client"
    />
  )
}

/** Between colleagues. */
function Caller({ call }: CardProps) {
  const texts = useTexts()

  function showCalls() {
    reportColleague()
    analyticsEvent('telnum_history_card')
    showClientCalls(call)
  }

  return (
    <SimpleUniversalRow
      leftText={call.client.tnPrint}
      leftSmallText={texts.HISTORY_CARD_ACCEPT_CALL_OUT}
      leftIcon={{ name: 'manager' }}
      onPress={call.isAnonymous ? undefined : showCalls}
      testID="card_client"
    />
  )
}

function CompanyNumber({ call: { via, viaName } }: CardProps) {
  const texts = useTexts()
  return (
    <SimpleUniversalRow
      leftText={viaName || via}
      leftSmallText={[texts.HISTORY_CARD_VIA_NUMBER, viaName && via].filter(Boolean).join(' ')}
      leftIcon={{ name: 'phone' }}
      analyticsEvent={() => reportClick('company')}
    />
  )
}

function Employee({ call }: CardProps) {
  const texts = useTexts()
  const { user, isInternal } = call

  function showCalls() {
    if (isInternal) reportColleague()
    else amplitudeEvent(ampEvents.HISTORY_CARD_STAFF)
    analyticsEvent('name_history_card')
    showEmployeeCalls(call)
  }

  return (
    <SimpleUniversalRow
      leftText={[replaceSpacesWithOne(user.name), user.dest].filter(Boolean).join('\n')}
      leftSmallText={texts[getEmployeeCaption(call)]}
      leftIcon={{ name: getEmployeeIcon(call) }}
      onPress={hasEmployee(call) ? showCalls : undefined}
      testID="card_employee"
    />
  )
}

/** Leads from the one who has called to the one who was called. */
const Arrow = ({ isUp }: { isUp: boolean }) => (
  <HorisontalLineWithIcon icon={{ name: 'arrow_down', color: 'MIST15', mirrorY: isUp }} leftRightMargin />
)

const reportClick = (place: string) => analyticsEvent('click_history_card', 'place', place)

function reportColleague() {
  analyticsEvent('staff_int_history_card')
  amplitudeEvent(ampEvents.HISTORY_INTERNAL_CARD_STAFF)
}
