import { currentTexts } from '@/texts/table'
import { analyticsEvent } from './analytics/events'
import { SceneRouter, type SceneProps } from './router'

/** Title, text and icon of a popup; "{br}" begins a new paragraph. */
type Words = NonNullable<NonNullable<SceneProps['popup']['firstAction']>['info']>

interface Question extends Words {
  /** Word of the button that confirms. */
  confirm: string
  /** "Cancel" unless given. */
  cancel?: string
  /** For what can't be undone. */
  red?: boolean
  /** Names of the reports. */
  events?: { asked?: string; confirmed?: string; cancelled?: string }
}

const centred = { textAlign: 'center' } as const

/** Asks before something is done. False whichever way the question was closed without the word that confirms. */
export function askFirst({ confirm, cancel, red, events = {}, ...info }: Question): Promise<boolean> {
  analyticsEvent(events.asked)
  return new Promise(resolve => {
    const answer = (isConfirmed: boolean) => () => {
      analyticsEvent(isConfirmed ? events.confirmed : events.cancelled)
      resolve(isConfirmed)
    }
    const popup = SceneRouter.open('popup', {
      firstAction: { info, style: centred },
      secondAction: { title: confirm, red, method: answer(true) },
      cancelText: cancel ?? currentTexts.CANCEL,
      onCancel: answer(false),
      onOutsideClick: answer(false),
      onClose: () => resolve(false), // by somebody else
    })
    if (!popup) resolve(false)
  })
}

/** Tells what needs no decision; `action` is a button for what can be done about it. Settles when it has been closed. */
export const tell = (
  info: Words,
  close = currentTexts.CLOSE,
  action?: SceneProps['popup']['secondAction'],
): Promise<void> =>
  new Promise(resolve => {
    const popup = SceneRouter.open('popup', {
      firstAction: { info, style: centred },
      secondAction: action,
      cancelText: close,
      onClose: resolve,
    })
    if (!popup) resolve()
  })
