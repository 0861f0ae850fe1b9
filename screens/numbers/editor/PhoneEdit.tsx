/*
 * Loads the routing of a number and lets the user edit and save it. PhoneEdit shows the page as
 * loading or failed until there is data, then mounts RoutingEditor, whose state starts from that
 * data. The mode decides which routes stand under the name and mode rows, and the save button
 * works on the one routing they share.
 */
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useSnapshot } from '@/core/loading/useLoad'
import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon } from '@/ui/icons/icons'
import { Page } from '@/ui/pages/Page'
import { loadRouting, type LoadedRouting } from '../routing/loadRouting'
import { useRouting } from '../routing/useRouting'
import { AroundTheClock } from './AroundTheClock'
import { BySchedule } from './BySchedule'
import { ModeRows } from './ModeRows'
import { useSaveRouting } from './useSaveRouting'

export interface PhoneEditProps {
  tn: string
  /** The number as people write it. */
  title: string
  /** A number that leads here, too. */
  abc?: string
  /** Saving it switches the number on. */
  isOnNumber?: boolean
}

/** Decides who answers the calls to a number, and when. */
export function PhoneEdit(props: PhoneEditProps) {
  const { tn, title } = props
  const loaded = useSnapshot(ask => loadRouting(ask, tn))
  const back = useCancelButton(props)

  useOpened('PhoneEdit', ampEvents.SETTINGS_PHONE_EDIT)

  // RoutingEditor is mounted after this point, so useRouting is given complete data from its first
  // render.
  if (!loaded.data) {
    const log = { tag: 'PhoneEdit', step: 'PhoneEdit getTelnumInfo' }
    return <Page title={title} back={back} loaded={loaded} log={log} />
  }
  return <RoutingEditor {...props} loaded={loaded.data} />
}

/**
 * Used by both pages, so the button looks and reports the same before and after loading.
 */
function useCancelButton({ isOnNumber }: PhoneEditProps) {
  const texts = useTexts()
  const { close } = useScene()
  return {
    title: texts.CANCEL,
    testID: 'cancel',
    onPress() {
      close()
      // Leaving a number that was about to be switched on is counted apart from an ordinary step
      // back.
      if (isOnNumber) analyticsEvent('cancel_on_number')
      else analyticsEvent('back', 'screen', 'PhoneEdit')
    },
  }
}

function RoutingEditor(props: PhoneEditProps & { loaded: LoadedRouting }) {
  const { title, abc, isOnNumber, loaded } = props
  const texts = useTexts()
  const routing = useRouting(loaded, isOnNumber)
  const { press, isSaving } = useSaveRouting(routing, isOnNumber)
  const back = useCancelButton(props)
  // The two are different components, so a change of mode unmounts the rows and their local state.
  // What must outlast it belongs in routing.
  const Routes = routing.mode === 'scheduler' ? BySchedule : AroundTheClock

  return (
    <Page
      isForm
      title={title}
      back={back}
      header={{ subtitle: [{ text: abc, icon: linkedIcon }] }}
      button={{
        testID: 'save',
        title: texts.SAVE,
        disabled: !routing.isChanged,
        loading: isSaving,
        onPress: () => void press(),
      }}
    >
      <ModeRows routing={routing} />
      <Routes routing={routing} />
    </Page>
  )
}
