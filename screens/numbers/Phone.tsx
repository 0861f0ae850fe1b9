import { useEffect, useRef } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { useAnswer } from '@/core/loading/useAnswer'
import { useReturn } from '@/core/loading/useReturn'
import { getTelnumInfo, type TelnumInfo } from '@/core/requests/numbers'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon } from '@/ui/icons/icons'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { PhoneButtons } from './PhoneButtons'
import { RouteDiagram } from './RouteDiagram'
import { nameNumber } from './routing/nameNumber'
import { forgetPhones, returnToPhones } from './routing/returnToPhones'

export interface PhoneProps {
  tn: string
  /** The name of the number, or the number itself, which stands below the name otherwise. */
  title?: string
  subtitle?: string
  /** A number that leads here, too. */
  abc?: string
  /** The partner's own number can't be switched off. */
  isOwn?: boolean
}

/** One number of the company: when it is answered, and which way its calls take. */
export function Phone({ tn, abc, isOwn, ...props }: PhoneProps) {
  const answer = useAnswer(getTelnumInfo(tn))
  const info = answer.data?.telnum
  const { title, subtitle } = info ? nameNumber(info) : props
  const isListInformed = useRef(false)
  useReturn('phoneItem', () => void answer.reload())

  useEffect(() => {
    logContentView('Phone')
    amplitudeEvent(ampEvents.SETTINGS_PHONE)
    return () => void (isListInformed.current || forgetPhones()) // whichever way the card was left
  }, [])

  return (
    <Page
      testID="phone_card"
      hasTabBar
      title={title}
      header={{ subtitle: [subtitle, { text: abc, icon: linkedIcon }] }}
      back={{ reportedAs: 'Phone' }}
      onBack={returnToPhones}
      loaded={{ ...answer, data: info }}
      log={{ tag: 'Phone', step: 'Phone getTelnumInfo' }}
    >
      {info && (
        <>
          <Mode info={info} />
          {!info.disabled && <Routes info={info} />}
          <PhoneButtons info={info} abc={abc} isOwn={isOwn} onSwitchedOff={() => (isListInformed.current = true)} />
        </>
      )}
    </Page>
  )
}

const report = ({ type }: TelnumInfo, place: string) =>
  analyticsEvent(type === 'scheduler' ? 'click_number_schedule' : 'click_number_24h', 'place', place)

function Mode({ info }: { info: TelnumInfo }) {
  const texts = useTexts()
  const { disabled, type } = info
  if (!type) return null

  const [text, icon] = disabled
    ? [texts.SETTINGS_PHONE_OFF, { name: 'call_error', color: 'ERROR' } as const]
    : type === 'scheduler'
      ? [texts.TELNUMS_EDIT_BYSHEDULE, { name: 'schedule' } as const]
      : [texts.TELNUMS_EDIT_24H, { name: 'full_time' } as const]
  return (
    <>
      <UniversalRow
        testID="phone_mode"
        leftIcon={icon}
        leftText={text}
        leftSmallText={texts.TELNUMS_MODE}
        analyticsEvent={() => report(info, 'schedule')}
        withoutTouchEffect
        disableBottomLine
      />
      <HorisontalLine large />
    </>
  )
}

function Routes({ info }: { info: TelnumInfo }) {
  const texts = useTexts()
  const { type, work, other } = info
  if (!type) return null
  if (type !== 'scheduler') {
    return (
      <RouteDiagram
        testID="always"
        title={texts.TELNUMS_PATH_24H}
        route={info}
        onPress={place => report(info, place)}
      />
    )
  }
  if (!work || !other) return null
  return (
    <>
      <RouteDiagram
        testID="work"
        title={texts.TELNUMS_PATH_WORKTIME}
        route={work}
        onPress={place => report(info, `${place}_d`)}
      />
      <RouteDiagram
        testID="other"
        title={texts.TELNUMS_PATH_RESTTIME}
        route={other}
        other
        onPress={place => report(info, `${place}_n`)}
      />
    </>
  )
}
