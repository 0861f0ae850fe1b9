/*
 * Shows the greeting of a route as a row and opens the greeting screen from it. What that screen
 * reports goes through takeGreeting and the editor's change into the route, while the latest
 * report stays here to fill the screen when it is opened again. For a menu route the press first
 * passes withMenus, so the screen opens once the menus are known.
 */
import { useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { isSame } from '@/core/form/merge'
import { SceneRouter, type SceneProps } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { getGreetingName } from '../routing/routeNames'
import { findStandardGreeting, needsGreeting, takeGreeting } from '../routing/routes'
import type { RouteEditor } from './useRouteEditor'

type Report = Parameters<SceneProps['greetingEdit']['onGreetingChange']>[0]

/** What callers hear before the route goes on. */
export function GreetingRow({ editor, disableBottomLine }: { editor: RouteEditor; disableBottomLine?: boolean }) {
  const texts = useTexts()
  const { route, place, change, withMenus } = editor
  const [last, setLast] = useState<Report>() // also knows the company's file while another greeting is chosen
  const needsOne = needsGreeting(route)

  function open() {
    if (route.type === 'ivr' && place === '24') amplitudeEvent(ampEvents.IVR_GREETINGS)
    // Keeps a second press, or a late answer to withMenus, from opening the screen twice.
    if (SceneRouter.currentScene === 'greetingEdit') return
    const custom = { isCustomGreeting: !!route.custom, greeting: route.custom ? route.greeting : null }
    // Before the first report the route itself decides: a custom route brings its file, a standard
    // one brings null.
    const { isCustomGreeting, greeting } = last ?? custom
    let told: Report | undefined
    SceneRouter.open('greetingEdit', {
      greetingOn: needsOne || !!route.greeting,
      isCustomSelected: isCustomGreeting,
      greeting,
      defaultStandartGreeting: findStandardGreeting(route, place),
      hideRadio: needsOne,
      route: place,
      selectPath: route.type,
      ...(place !== '24' && { uploadButtonText: texts.LOAD_MESSAGE, recordButtonText: texts.RECORD_MESSAGE }),
      // Reports are applied to the route as it was when the screen opened, so each one has to be
      // complete in itself.
      onGreetingChange: report => {
        // The first report only says what is there.
        if (told && !isSame(report, told)) change(takeGreeting(route, place, report))
        // Set even when nothing changed, so the next report is compared with this one.
        told = report
        setLast(report)
      },
    })
  }

  return (
    <UniversalRow
      testID="route_greeting"
      leftText={texts.HELLO}
      rightText={getGreetingName(route.custom ? 'custom' : route.greeting)}
      rightTextWidth={140}
      rightIcon={{ name: 'angle_right', color: 'MIST10' }}
      disableBottomLine={disableBottomLine}
      onPress={() => (route.type === 'ivr' ? void withMenus(open) : open())}
    />
  )
}
