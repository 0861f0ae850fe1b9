import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '@/ui/IconBLK'
import { BasicLightBox } from '@/ui/popups/LightBox'
import { P } from '@/ui/Typography'
import { useScreenSize } from '@/ui/useScreenSize'
import { WhiteButton } from '@/ui/WhiteButton'

interface InstructionsProps {
  onContinue: () => void
  onClose: () => void
}

/** Tells where to find the code, before the system asks about the camera. */
export function Instructions({ onContinue, onClose }: InstructionsProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { width, bottomInset } = useScreenSize()
  const steps = [texts.QR_INSTRUCTION_1, texts.QR_INSTRUCTION_2, texts.QR_INSTRUCTION_3, texts.QR_INSTRUCTION_4]

  useEffect(() => analyticsEvent('qr_faq'), [])

  return (
    <BasicLightBox name={texts.QR_TITLE} bottom={0} speed={350} withoutOpacity backgroundClick={onClose}>
      <View style={[styles.card, { width, paddingBottom: bottomInset || 20 }]}>
        <View style={styles.handle} />
        <IconBLK name="camera_big" size={90} color="TEXT" />
        <P>{texts.QR_INSTRUCTIONS}</P>
        <View role="list" style={styles.steps}>
          {steps.map((step, index) => (
            <View key={step} role="listitem" style={styles.step}>
              <Text style={styles.text}>{index + 1}.</Text>
              <Text style={[styles.text, styles.stepText]}>{step}</Text>
            </View>
          ))}
        </View>
        <WhiteButton text={texts.CONTINUE} marginTop={15} testID="QRLogin Continue" onPress={onContinue} />
      </View>
    </BasicLightBox>
  )
}

const makeStyles = ({ colors, constants, SwiperCard }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: constants.contentPaddingSmall,
      paddingTop: 40,
      paddingHorizontal: constants.containerPadding,
      borderTopLeftRadius: SwiperCard.borderRadius,
      borderTopRightRadius: SwiperCard.borderRadius,
      backgroundColor: SwiperCard.backgroundColor,
    },
    handle: {
      position: 'absolute',
      top: 12,
      width: 32,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors.MIST30,
    },
    steps: { alignSelf: 'stretch', gap: constants.contentPaddingSmall },
    step: { flexDirection: 'row', gap: 8 },
    text: { ...constants.fontNormal, color: colors.TEXT, fontSize: constants.fonSize16, lineHeight: 22 },
    stepText: { flex: 1 },
  })
