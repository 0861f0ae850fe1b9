import type { IconName } from '@/assets/icon_sets/names'
import { ampEvents } from '@/core/analytics/ampEvents'
import { ampErrorTypes, amplitudeCountedEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { AdditionIcon } from '@/core/config/constants'
import { SceneRouter, type SceneKey } from '@/core/router'
import { currentTexts } from '@/texts/table'

interface AlertIcon {
  name: IconName
  color?: string
  addition?: AdditionIcon
}

interface Alert {
  icon: AlertIcon
  text: string
  buttonText?: string
  /** Runs without a connection too, and closes the alert itself. */
  buttonAction?: () => void
  closeMethod?: () => void
}

const cross: AlertIcon = { name: 'cross_big' }

/** Tells that a command has failed, with one button to try again. A second alert is not shown over the first. */
export function ErrorAlert(
  { icon, text, buttonText, buttonAction, closeMethod }: Alert,
  scene: 'popupLogin' | 'popupShare' = 'popupLogin',
) {
  if (SceneRouter.currentScene === 'popupLogin') return undefined
  const button = { title: buttonText, method: buttonAction, automaticallyClose: true, dontCheckInternet: true }
  return SceneRouter.open(scene, {
    firstAction: { info: { icon, text } },
    secondAction: buttonText ? button : undefined,
    cancelText: currentTexts.CLOSE,
    onClose: closeMethod,
  })
}

/** The same for signing in. */
export const LoginAlert = ErrorAlert

interface CustomAlert {
  icon?: AlertIcon
  /** "Something went wrong. Please try again." unless given. */
  text?: string
  closeMethod?: () => void
  /** The screen that the failure belongs to: once the user has left it, he is not told. */
  currentScene?: SceneKey
  /** For a failure on the card sheet, which must not keep a message below it from being seen. */
  thirdLayout?: boolean
  /** Name of the command, for the reports. */
  requestName?: string
  /** Adds a button to try again. */
  reload?: () => void
}

/** Tells a signed-in user that something has failed. A second alert is not shown over the first; its id is missing then. */
export function CustomErrorAlert({
  icon = cross,
  text = currentTexts.WARNING_TEXT_MORE,
  closeMethod,
  currentScene,
  thirdLayout,
  requestName = '',
  reload,
}: CustomAlert) {
  const screen = SceneRouter.currentScene
  if (screen === 'popup' || (currentScene && currentScene !== screen)) return undefined

  if (isUnexplained(text)) {
    const report = { screen, type: ampErrorTypes.SMTH_WRONG, request: requestName }
    void amplitudeCountedEvent(ampEvents.ERROR_POPUP, report)
    analyticsEvent('smth_went_wrong')
  }
  return SceneRouter.open(thirdLayout ? 'popupShare' : 'popup', {
    firstAction: { info: { icon, text } },
    secondAction: reload && { title: currentTexts.NO_NETWORK_BTN, method: reload },
    onClose: closeMethod,
  })
}

/** The same before the user has signed in. */
export function CustomErrorAlertLogin({
  text = currentTexts.WARNING_TEXT_MORE,
  closeMethod,
}: Pick<CustomAlert, 'text' | 'closeMethod'>) {
  if (SceneRouter.currentScene === 'popup') return
  if (isUnexplained(text)) analyticsEvent('smth_went_wrong')
  SceneRouter.open('popupLogin', {
    firstAction: { info: { icon: cross, text } },
    cancelText: currentTexts.CARD_CLOSE,
    onClose: closeMethod,
  })
}

const isUnexplained = (text: string) => text === currentTexts.WARNING_TEXT || text === currentTexts.WARNING_TEXT_MORE
