import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { Spinner } from '../icons/Spinner'
import { P } from '../texts/Typography'
import { AndroidLightBox, BasicLightBox, type LightBoxHandle } from './LightBox'
import { ModalButton, ModalContent } from './ModalPanel'
import { PopupTextButton, PopupTextButtons } from './PopupTextButton'
import type { WaitingPopupProps } from './types'

/** Blocks the screen while work is under way. Whoever has opened it closes it when the work has ended. */
export function WaitingPopup({ text, onOpen, onCancel, withoutOpacity }: WaitingPopupProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { Popup, IosPopup } = useTheme()
  const box = useRef<LightBoxHandle>(null)
  const message = text ?? texts.WAIT_SAVE

  const cancel = () => void box.current?.cancel()

  const progress = (
    <View style={styles.progress}>
      <Spinner isSilent size="large" color={Popup.iconActiveColor} />
      <P style={styles.text}>{message}</P>
    </View>
  )

  if (isIos) {
    return (
      <BasicLightBox ref={box} name={message} onOpen={onOpen} onCancel={onCancel} isLocked>
        <ModalContent>
          <View style={styles.card}>{progress}</View>
          {onCancel && (
            <ModalButton
              text={texts.CANCEL}
              onPress={cancel}
              shadow={IosPopup.shadow}
              testID="popup_cancel"
              separate
              boldText
            />
          )}
        </ModalContent>
      </BasicLightBox>
    )
  }
  return (
    <AndroidLightBox
      ref={box}
      name={message}
      onOpen={onOpen}
      onCancel={onCancel}
      withoutOpacity={withoutOpacity}
      isLocked
    >
      <ModalContent style={styles.card}>
        {progress}
        {onCancel && (
          <PopupTextButtons>
            <PopupTextButton title={texts.CANCEL} onPress={cancel} testID="popup_cancel" />
          </PopupTextButtons>
        )}
      </ModalContent>
    </AndroidLightBox>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: constants.popupBorderRadius, backgroundColor: colors.BACKGROUND_POPUP },
    progress: {
      alignItems: 'center',
      gap: 1.5 * constants.containerPadding,
      padding: 1.5 * constants.containerPadding,
    },
    text: { textAlign: 'center' },
  })
