import { useRef } from 'react'
import type { ColorValue } from 'react-native'
import { store } from '@/core/store/store'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { AndroidPopupView } from './AndroidPopupView'
import { IosPopupView } from './IosPopupView'
import { AndroidLightBox, BasicLightBox, type LightBoxHandle } from './LightBox'
import type { PopupAction, PopupProps } from './types'

/** Its opener may show the next popup when it hears that this one has closed. */
const TOLD_AFTER_MS = 250

export interface PopupButton {
  title: string
  onPress: () => void
  color?: ColorValue
  testID: string
}

/** What the two looks draw. */
export interface PopupViewProps {
  /** The first action when it is a block of words. */
  message?: PopupAction
  buttons: readonly PopupButton[]
  cancel?: PopupButton
}

/** A message, a question or a choice of up to three actions. */
export function Popup({ firstAction = {}, secondAction, thirdAction, ...popup }: PopupProps) {
  const texts = useTexts()
  const theme = useTheme()
  const box = useRef<LightBoxHandle>(null)

  function press({ method, automaticallyClose, dontCheckInternet }: PopupAction) {
    const staysOpen = automaticallyClose && (dontCheckInternet || store.getState().network.isConnected)
    box.current?.choose(() => method?.(), staysOpen)
  }

  const { info } = firstAction
  const actions = [info ? undefined : firstAction, secondAction, isIos ? thirdAction : undefined]
  const buttons = actions.flatMap((action, index) =>
    action?.title
      ? {
          title: action.title,
          onPress: () => press(action),
          color: action.red ? theme.Popup.attentionColor : action.style?.color,
          testID: `popup_action${index + 1}`,
        }
      : [],
  )
  const androidCancel = secondAction?.title ? texts.CLOSE : texts.ANDROID_OK_BUTTON
  const cancel = {
    title: popup.cancelText || (isIos ? texts.CANCEL : androidCancel),
    onPress: () => void box.current?.cancel(),
    testID: 'popup_cancel',
  }

  const LightBox = isIos ? BasicLightBox : AndroidLightBox
  const View = isIos ? IosPopupView : AndroidPopupView
  return (
    <LightBox
      ref={box}
      name={info?.title || info?.text?.replaceAll('{br}', ' ') || firstAction.title || ''}
      keepsTouches={!!info?.content}
      onOpen={popup.onOpen}
      onClose={() => setTimeout(() => popup.onClose?.(), TOLD_AFTER_MS)}
      onCancel={popup.onCancel}
      backgroundClick={() => box.current?.closeModal() && popup.onOutsideClick?.()}
    >
      <View
        message={info && firstAction}
        buttons={buttons}
        cancel={isIos && popup.disableCancel ? undefined : cancel}
      />
    </LightBox>
  )
}
