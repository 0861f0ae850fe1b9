import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { P } from '../texts/Typography'
import { useScreenSize } from '../useScreenSize'
import { BasicLightBox, type LightBoxHandle } from './LightBox'
import { ModalButton, ModalWords } from './ModalPanel'
import { PopupImage } from './PopupImage'
import type { PromotionProps } from './types'

/** Presents one offer. */
export function Promotion({ imageSrc, title = '', text }: PromotionProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  const box = useRef<LightBoxHandle>(null)

  return (
    <BasicLightBox ref={box} name={title} onClose={() => analyticsEvent('close_promo')}>
      <View style={[styles.content, { width }]}>
        <View style={styles.card}>
          <ModalWords>
            {imageSrc && <PopupImage source={imageSrc} height={165} />}
            <P role="heading" style={styles.title}>
              {title}
            </P>
            {text && <P style={styles.text}>{text}</P>}
          </ModalWords>
        </View>
        <ModalButton text={texts.CARD_CLOSE} onPress={() => box.current?.closeModal()} testID="popup_cancel" separate />
      </View>
    </BasicLightBox>
  )
}

const makeStyles = ({ constants, Popup }: Theme) =>
  StyleSheet.create({
    content: { flexShrink: 1, paddingHorizontal: constants.containerPadding },
    card: {
      flexShrink: 1,
      overflow: 'hidden',
      borderRadius: constants.borderRadiusLarge,
      backgroundColor: Popup.backgroundColor,
    },
    title: {
      ...constants.fontBlack,
      margin: constants.containerPadding,
      marginBottom: 20,
      fontSize: constants.fonSize20,
      lineHeight: 28,
    },
    text: { marginHorizontal: constants.containerPadding, marginBottom: 20 },
  })
