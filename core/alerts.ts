import type { IconName } from '@/assets/icon_sets/names'
import { currentTexts } from '@/texts/table'
import type { AdditionIcon } from './config/constants'
import { SceneRouter } from './router'

interface Alert {
  icon: { name: IconName; color?: string; addition?: AdditionIcon }
  text: string
  buttonText?: string
  /** Runs without a connection too, and closes the alert itself. */
  buttonAction?: () => void
  closeMethod?: () => void
}

/** Tells that a command has failed, with one button to try again. A second alert is not shown over the first. */
export function ErrorAlert({ icon, text, buttonText, buttonAction, closeMethod }: Alert) {
  if (SceneRouter.currentScene === 'popupLogin') return undefined
  const button = { title: buttonText, method: buttonAction, automaticallyClose: true, dontCheckInternet: true }
  return SceneRouter.open('popupLogin', {
    firstAction: { info: { icon, text }, style: { textAlign: 'center' } },
    secondAction: buttonText ? button : undefined,
    cancelText: currentTexts.CLOSE,
    onClose: closeMethod,
  })
}

/** The same for signing in. */
export const LoginAlert = ErrorAlert
