import { StyleSheet, View } from 'react-native'
import { useOpened } from '@/core/analytics/useOpened'
import { openSystemSettings } from '@/platform/links'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { IconBLK } from '@/ui/icons/IconBLK'
import { PCenter } from '@/ui/texts/Typography'
import { ThemeCustomProvider } from '@/ui/ThemeCustomProvider'

/** Only the system's settings can let the app use the camera now. */
export function CameraDenied({ onClose }: { onClose: () => void }) {
  const texts = useTexts()
  const { colors } = useTheme()
  // The colours that partners give the button are made for a light page.
  const white = {
    WhiteButton: { borderWidth: 2, borderColor: colors.WHITE, textColor: colors.WHITE, backgroundColor: 'transparent' },
  }

  useOpened('QRDisCamera')

  function openSettings() {
    void openSystemSettings()
    onClose()
  }

  return (
    <View style={styles.page}>
      <IconBLK name="camera_big" size={90} color="WHITE" />
      <PCenter color="WHITE">{texts.QR_ALERT}</PCenter>
      <PCenter color="WHITE">{texts.QR_PERMISSION}</PCenter>
      <ThemeCustomProvider customStyles={white}>
        <WhiteButton
          width={215}
          text={texts.PERMISSIONS_OPEN_SETTINGS}
          testID="QRLogin Settings"
          onPress={openSettings}
        />
      </ThemeCustomProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    backgroundColor: 'black',
  },
})
