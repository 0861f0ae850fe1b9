import { useEffect, useEffectEvent, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { getGreetingText, TN_GREETING, type StandardGreeting } from '@/core/company/greetings'
import { soundExt } from '@/core/config/constants'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import type { RouteType } from '@/core/requests/numbers'
import { useBack, useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { RoundedWrapper } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { Greeting } from '../shared/greeting/Greeting'
import type { GreetingLabels, GreetingSelection } from '../shared/greeting/types'

/** What the screen holds, told when it opens and after every change. */
export interface GreetingReport {
  greetingOn?: boolean
  isCustomGreeting: boolean
  /** Storage name of the company's file; none for the exchange's recording. */
  greeting?: string | null
}

export interface GreetingEditProps extends GreetingLabels {
  greetingOn?: boolean
  isCustomSelected?: boolean
  /** Storage name of the company's file, when the route or menu has one. */
  greeting?: string | null
  defaultStandartGreeting: StandardGreeting | null
  /** The route: around the clock, within or outside working time; or the message of a voice menu. */
  route: '24' | 'work' | 'other' | 'ivr'
  /** Where the route leads, for the reports. */
  selectPath?: RouteType
  /** The greeting can't be switched off. */
  hideRadio?: boolean
  /** The message of a voice menu, which may also have none. */
  IVRMessage?: boolean
  onGreetingChange: (report: GreetingReport) => void
}

/** What callers hear before a route goes on, or when a voice menu begins. */
export function GreetingEdit(props: GreetingEditProps) {
  const { defaultStandartGreeting, route, hideRadio, IVRMessage, onGreetingChange } = props
  const texts = useTexts()
  const { constants } = useTheme()
  const scene = useScene()
  const withFax = useAppSelector(state => !!state.login.srv?.includes('fax'))
  const [greetingOn, switchOn] = useState(props.greetingOn)
  const [isCustomGreeting, setCustom] = useState(!!props.isCustomSelected)
  const [greeting, setGreeting] = useState(props.greeting)

  const tell = useEffectEvent(() => onGreetingChange({ greetingOn, isCustomGreeting, greeting }))
  useEffect(() => tell(), [greetingOn])
  useReports(props)
  useBack(() => {
    analyticsEvent('back')
    return false
  })

  function goBack() {
    analyticsEvent('back', 'screen', 'GreetingEdit')
    scene.close()
  }

  function toggle() {
    TrackPlayerManager.clear()
    analyticsEvent(`${switchNames[route]}_greeting_switch`, 'action', greetingOn ? 'off' : 'on')
    switchOn(!greetingOn)
  }

  function GreetingEditChange(selection: GreetingSelection) {
    const { storageFileName } = selection.greeting
    if (defaultStandartGreeting === TN_GREETING.GREETING_IVR) {
      amplitudeEvent(selection.isCustomGreeting ? ampEvents.IVR_GREETINGS_CUSTOM : ampEvents.IVR_GREETINGS_STANDART)
    }
    setCustom(selection.isCustomGreeting)
    setGreeting(storageFileName)
    onGreetingChange({ greetingOn, isCustomGreeting: selection.isCustomGreeting, greeting: storageFileName })
  }

  return (
    <Page title={IVRMessage ? texts.HANGUP : texts.HELLO} back={{ onPress: goBack }}>
      {!hideRadio && (
        <RoundedWrapper>
          <SwitchPane title={texts.ON} value={!!greetingOn} onValueChange={toggle} testID="greeting_on" />
          <HorisontalLine large={greetingOn} leftRightMargin={!greetingOn} />
        </RoundedWrapper>
      )}
      {(greetingOn || IVRMessage) && (
        <Greeting
          defaultGreeting={{
            urlName: defaultStandartGreeting ? defaultStandartGreeting + soundExt : '',
            text: getGreetingText(defaultStandartGreeting, withFax),
          }}
          customGreeting={{ storageFileName: greeting }}
          isCustomSelected={isCustomGreeting}
          IVRMessage={IVRMessage}
          paddingTop={isIos ? constants.contentPadding : 0}
          uploadButtonText={props.uploadButtonText}
          recordButtonText={props.recordButtonText}
          onGreetingChange={GreetingEditChange}
        />
      )}
    </Page>
  )
}

const switchNames = { '24': '24', work: 'working', other: 'non_working', ivr: '24' }

function useReports(props: GreetingEditProps) {
  const start = useEffectEvent(() => analyticsEvent('screen_Phone_GreetingEdit', 'route', nameRoute(props)))
  const end = useEffectEvent(() => {
    if (props.defaultStandartGreeting === TN_GREETING.GREETING_IVR) amplitudeEvent(ampEvents.IVR_GREETINGS_BACK)
  })
  useEffect(() => {
    start()
    return () => end()
  }, [])
}

const pathNames: Partial<Record<RouteType, string>> = {
  group: 'department',
  account: 'employee',
  ivr: 'menu',
  fax: 'fax',
}

function nameRoute({ route, selectPath }: GreetingEditProps) {
  if (route === 'ivr') return 'ivr'
  const path = route !== 'other' && selectPath && pathNames[selectPath]
  return path ? `${route === 'work' ? 'working' : '24'}_${path}` : 'non_working_onduty'
}
