import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { CustomRoute } from '@/core/requests/numbers'
import { SceneRouter, type SceneProps } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { BottomView } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { timezones } from '../hours/timezones'
import type { Routing } from '../routing/useRouting'

/** The routes of a number within and outside its working time, and that time. */
export function BySchedule({ routing }: { routing: Routing }) {
  const texts = useTexts()
  const { infoScheduler, changeSchedule, menus, limits } = routing
  const { tn, work = {}, other = {}, customRoutes = [], schedule } = infoScheduler
  const shared = { tn, menus, limits }

  const mainRoutes = [
    { pathType: 'work', row: texts.TELNUMS_SET_PATH_WORKTIME, title: texts.TELNUMS_WORKTIME_TITLE, info: work },
    { pathType: 'other', row: texts.TELNUMS_SET_PATH_RESTTIME, title: texts.TELNUMS_RESTTIME_TITLE, info: other },
  ] as const

  const open = (path: Omit<SceneProps['pathEdit'], keyof typeof shared>) =>
    SceneRouter.open('pathEdit', { ...shared, ...path })

  const openCustom = (route: CustomRoute, index: number) =>
    open({
      title: route.routeName,
      pathType: 'other',
      info: route,
      routeId: route.routeId,
      onDataChange: next => {
        const changed = { ...route, ...next, routerIsCustom: true }
        changeSchedule({ customRoutes: customRoutes.map((one, place) => (place === index ? changed : one)) })
      },
    })

  function openSchedule() {
    amplitudeEvent(ampEvents.SETTINGS_PHONE_TIME_ZONES_OPEN)
    const { companyTimeZone, timeZones, textTimeZones = timezones } = infoScheduler
    SceneRouter.open('workTimeEdit', {
      schedule,
      onSetSchedule: next => changeSchedule({ schedule: next }),
      companyTimeZone,
      timeZones,
      textTimeZones,
    })
  }

  return (
    <>
      <CommonTitle>{texts.TELNUMS_SET_PATH_TITLE}</CommonTitle>
      {mainRoutes.map(({ row, pathType, ...path }) => (
        <NextRow
          key={pathType}
          testID={`path_${pathType}`}
          title={row}
          onPress={() => open({ ...path, pathType, onDataChange: next => changeSchedule({ [pathType]: next }) })}
        />
      ))}
      {customRoutes.map((route, index) => (
        <NextRow
          key={route.routeId}
          testID={`path_${route.routeId}`}
          title={route.routeName}
          onPress={() => openCustom(route, index)}
        />
      ))}
      <CommonTitle>{texts.WORK_TIME_EDIT}</CommonTitle>
      <NextRow testID="work_time" title={texts.WORK_TIME_EDIT_TITLE} onPress={openSchedule} />
      <NextRow
        testID="interval_week"
        title={texts.WORK_EDIT_INTERVAL}
        onPress={() => SceneRouter.open('intervalWeek')}
      />
      <NextRow
        testID="interval_date"
        title={texts.WORK_EDIT_INTERVAL_DATE}
        onPress={() => SceneRouter.open('intervalDate')}
      />
      <BottomView />
    </>
  )
}

const NextRow = ({ title, testID, onPress }: { title: string; testID: string; onPress: () => void }) => (
  <UniversalRow
    testID={testID}
    leftText={title}
    rightIcon={{ name: 'angle_right', color: 'MIST15' }}
    onPress={onPress}
  />
)
