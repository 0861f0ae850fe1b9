import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { IconBLK } from '@/ui/icons/IconBLK'
import { SwiperCard } from '@/ui/popups/SwiperCard'
import { P } from '@/ui/texts/Typography'

/** Tells where to find the code, before the system asks about the camera. Closing the sheet closes the scene. */
export function Instructions({ onContinue }: { onContinue: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const steps = [texts.QR_INSTRUCTION_1, texts.QR_INSTRUCTION_2, texts.QR_INSTRUCTION_3, texts.QR_INSTRUCTION_4]

  useEffect(() => analyticsEvent('qr_faq'), [])

  const card = (
    <View style={styles.card}>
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
  )
  return <SwiperCard name={texts.QR_TITLE} content={card} />
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: constants.contentPaddingSmall,
      paddingBottom: constants.contentPadding,
      paddingHorizontal: constants.containerPadding,
    },
    steps: { alignSelf: 'stretch', gap: constants.contentPaddingSmall },
    step: { flexDirection: 'row', gap: 8 },
    text: { ...constants.fontNormal, color: colors.TEXT, fontSize: constants.fonSize16, lineHeight: 22 },
    stepText: { flex: 1 },
  })
