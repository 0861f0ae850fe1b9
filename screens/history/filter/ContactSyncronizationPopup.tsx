/*
 * Shows a card with an icon, a heading, an explanation and one button. It keeps no state and
 * requests nothing itself: the button just calls onConfirm, so whoever opens the card decides what
 * follows and when it closes.
 */
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { IconBLK } from '@/ui/icons/IconBLK'
import { P } from '@/ui/texts/Typography'

/** What showing the names of the phone book is good for. */
export function ContactSyncronizationPopup({ onConfirm }: { onConfirm: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.card}>
      <IconBLK name="contacts" size={90} />
      <P role="heading" bold fontSize={20} lineHeight={28} style={styles.text}>
        {texts.CONTACT_SYNCHRONIZATION}
      </P>
      <P style={styles.text}>{texts.CONTACT_SYNCHRONIZATION_POPUP_TEXT}</P>
      <WhiteButton text={texts.CONTINUE} marginTop={15} testID="show_contacts" onPress={onConfirm} />
    </View>
  )
}

/**
 * A function of the theme, because the side padding is read from the theme's constants.
 */
const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: 10, paddingHorizontal: constants.containerPadding, paddingBottom: 20 },
    text: { textAlign: 'center' },
  })
