/*
 * Lets the user choose between the standard off-time message and a file of the company, right on
 * the page instead of on a greeting screen. Each choice goes through takeGreeting into the route,
 * and the file name is also held here for the Greeting component.
 */
import { useState } from 'react'
import { getGreetingText, TN_GREETING } from '@/core/company/greetings'
import { soundExt } from '@/core/config/constants'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'

import { Greeting } from '../../shared/greeting/Greeting'
import { OwnMessageTitle } from './OwnMessageTitle'
import { takeGreeting } from '../routing/routes'
import type { RouteEditor } from './useRouteEditor'

/** Callers hear a message, and that is all. */
export function OffTimeMessage({ editor }: { editor: RouteEditor }) {
  const texts = useTexts()
  // Without a list of services this is false, and the text is asked for without fax.
  const withFax = useAppSelector(state => !!state.login.srv?.includes('fax'))
  const { route, place, change } = editor
  // Read from the route once, on mounting. A standard greeting is no file, so it starts as
  // undefined; later the reports alone set it.
  const [file, setFile] = useState(route.custom ? route.greeting : undefined)

  return (
    <>
      <OwnMessageTitle editor={editor}>{texts.HANGUP}</OwnMessageTitle>
      <Greeting
        paddingTop={20}
        defaultGreeting={{
          urlName: TN_GREETING.GREETING_OFFTIME + soundExt,
          text: getGreetingText(TN_GREETING.GREETING_OFFTIME, withFax),
        }}
        customGreeting={{ storageFileName: file }}
        isCustomSelected={route.custom}
        uploadButtonText={texts.LOAD_MESSAGE}
        recordButtonText={texts.RECORD_MESSAGE}
        onGreetingChange={({ isCustomGreeting, greeting: { storageFileName } }) => {
          setFile(storageFileName ?? undefined)
          change(takeGreeting(route, place, { isCustomGreeting, greeting: storageFileName }))
        }}
      />
    </>
  )
}
