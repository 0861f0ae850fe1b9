import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { CHANGE_THEME, CONNECT_VATS_LINK } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { openWebInterface } from '@/core/utils/openWebInterface'
import { permissions } from '@/core/utils/permissions'
import { checkPermission } from '@/platform/permissions'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import type { Icon } from '@/ui/icons/icons'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'

/** What else one can do without being signed in. */
export function LoginLinks({ onRestorePassword }: { onRestorePassword: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  // A row that came with the answer would push the others away from under the finger.
  const hasQrLogin = useAppSelector(
    ({ sessionSettings, settings }) => (sessionSettings.appConfig?.qr ?? settings.hadQrLogin) === true,
  )

  return (
    <View style={styles.links}>
      <HorisontalLine />
      {CHANGE_THEME && (
        <Link text={texts.CHANGE_THEME} testID="ChangeTheme Link" onPress={() => SceneRouter.open('changeTheme')} />
      )}
      {hasQrLogin && (
        <Link
          text={texts.QR_LOGIN}
          icon={{ name: 'qr', color: 'MAIN' }}
          testID="QRLogin Link"
          onPress={() => void openQrLogin()}
        />
      )}
      <Link text={texts.PASSWORD_RESTORE_LINK} testID="PasswordRestore Link" onPress={onRestorePassword} />
      {!!CONNECT_VATS_LINK && !!texts.CONNECT_VATS && (
        <Link text={texts.CONNECT_VATS} testID="ConnectVats Link" onPress={orderExchange} />
      )}
    </View>
  )
}

interface LinkProps {
  text: string
  icon?: Icon
  testID: string
  onPress: () => void
}

const Link = ({ text, icon, testID, onPress }: LinkProps) => (
  <>
    <UniversalRow
      leftText={text}
      leftIcon={icon}
      rightIcon={{ name: 'angle_right', color: 'MIST10' }}
      disableBottomLine
      testID={testID}
      onPress={onPress}
    />
    <HorisontalLine />
  </>
)

async function openQrLogin() {
  analyticsEvent('qr_auth_click')
  SceneRouter.open('qrLogin', { cameraStatus: await checkPermission(permissions.camera) })
}

function orderExchange() {
  analyticsEvent('NEW_VATS')
  openWebInterface(CONNECT_VATS_LINK)
}

const makeStyles = ({ constants }: Theme) => StyleSheet.create({ links: { paddingTop: constants.contentPaddingLarge } })
