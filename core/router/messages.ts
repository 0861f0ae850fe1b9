import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter, type SceneProps } from '@/core/router'
import { currentTexts } from '@/texts/table'

type Popup = SceneProps['popup']

/** Title, text and icon of a popup; "{br}" begins a new paragraph. */
type Words = NonNullable<NonNullable<Popup['firstAction']>['info']>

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

interface Message extends Words, Pick<Popup, 'onCancel' | 'onOutsideClick'> {
  /** "Close" unless given; "" leaves the word to the popup. */
  close?: string
  /** A button for what can be done about it. */
  action?: Popup['secondAction']
  /** The sign-in has a popup of its own. */
  scene?: 'popup' | 'popupLogin'
}

/** Tells what needs no decision. Settles when it has been closed. */
export const tell = ({
  close = currentTexts.CLOSE,
  action,
  scene = 'popup',
  onCancel,
  onOutsideClick,
  ...info
}: Message): Promise<void> =>
  new Promise(resolve => {
    const popup = SceneRouter.open(scene, {
      firstAction: { info, style: centred },
      secondAction: action,
      cancelText: close,
      onCancel,
      onOutsideClick,
      onClose: resolve,
    })
    if (!popup) resolve()
  })
