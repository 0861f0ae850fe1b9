import { useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { TelnumInfo, TelnumSchedule } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { BottomView } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { DayTimeEdit } from './DayTimeEdit'
import { scheduleDays } from './schedule'
import { useSchedule } from './useSchedule'

export interface WorkTimeEditProps extends Pick<TelnumInfo, 'schedule' | 'companyTimeZone' | 'timeZones'> {
  /** Gets the whole schedule after each change. */
  onSetSchedule: (schedule: TelnumSchedule) => void
  /** Names of the zones by language and zone. */
  textTimeZones: NonNullable<TelnumInfo['textTimeZones']>
}

/** The working time of a number, day by day. */
export function WorkTimeEdit(props: WorkTimeEditProps) {
  const { companyTimeZone = '', timeZones, textTimeZones } = props
  const texts = useTexts()
  const language = useAppSelector(state => state.settings.language ?? '')
  const timeZonesText = textTimeZones[language.split('-')[0] ?? ''] ?? textTimeZones.ru ?? {}
  const { schedule, isWorking, hoursOf, toggle, setTime, setAllTime, setZone } = useSchedule(props)
  const { TimeZone } = schedule

  useEffect(() => () => amplitudeEvent(ampEvents.SETTINGS_PHONE_TIME_ZONES_BACK), [])

  const openZones = () =>
    SceneRouter.open('timeZones', {
      companyTimeZone,
      timeZones,
      timeZonesText,
      tz: TimeZone,
      saveUTC: setZone,
    })

  return (
    <Page title={texts.WORK_TIME_EDIT_TITLE}>
      <UniversalRow
        testID="time_zone"
        leftText={texts.ADDITIONAL_TIME_ZONE}
        rightText={timeZonesText[TimeZone ?? companyTimeZone]}
        rightTextWidth={200}
        rightIcon={{ name: 'triangle_down', color: 'MIST15' }}
        disableBottomLine
        nextSceneKey="timeZones"
        onPress={openZones}
      />
      <HorisontalLine large />
      <CommonTitle>{texts.TELNUMS_SCHEDULE}</CommonTitle>
      {scheduleDays().map(({ key, value }) => (
        <DayTimeEdit
          key={key}
          testID={`day_${key}`}
          title={value}
          hours={hoursOf(key)}
          isWorking={isWorking(key)}
          onToggle={() => toggle(key)}
          setTime={(bound, seconds) => setTime(key, bound, seconds)}
          setAllTime={setAllTime}
        />
      ))}
      <BottomView bottom={20} />
    </Page>
  )
}
