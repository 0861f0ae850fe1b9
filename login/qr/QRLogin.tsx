import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { lacksInternet } from '@/core/exchange/lacksInternet'
import { NO_ANSWER, toCode } from '@/core/exchange/refusals'
import type { SceneProps } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { loginQR } from '@/core/session/signIn'
import { useAppDispatch } from '@/core/store/store'
import { isAppMarketLink } from '@/core/utils/patterns'
import { DENIED, GRANTED, permissions } from '@/core/utils/permissions'
import type { QrCameraHandle } from '@/platform/camera'
import { network } from '@/platform/network'
import { requestPermission } from '@/platform/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'
import { ThemeCustomProvider } from '@/ui/ThemeCustomProvider'
import { CameraDenied } from './CameraDenied'
import { Instructions } from './Instructions'
import { QrScannerView } from './QrScannerView'
import { readQrLogin, type QrLogin } from './readQrLogin'
import { tellQrFailure } from './tellQrFailure'

/** Signs in with the code that the exchange's web page shows. */
export function QRLogin({ cameraStatus }: SceneProps['qrLogin']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const scene = useScene()
  const [answer, setAnswer] = useState<PermissionStatus>()
  const scanner = useRef<QrCameraHandle>(null)
  const { isLoading, read } = useScannedCode({
    onRepeat: () => scanner.current?.reactivate(),
    onCancel: scene.close,
  })

  async function askPermission() {
    analyticsEvent('qr_camera_allow')
    const status = await requestPermission(permissions.camera)
    analyticsEvent(status === GRANTED ? 'qr_camera_sys_allow' : 'qr_camera_sys_dis')
    setAnswer(status)
  }

  const status = answer ?? cameraStatus
  const isAsked = status === DENIED && !answer
  return (
    <View style={styles.page}>
      {status === GRANTED && <QrScannerView ref={scanner} text={texts.QR_HINT} loading={isLoading} onRead={read} />}
      {status !== GRANTED && !isAsked && <CameraDenied onClose={scene.close} />}
      <Header />
      {isAsked && (
        <View style={styles.overHeader}>
          <Instructions onContinue={() => void askPermission()} />
        </View>
      )}
    </View>
  )
}

function Header() {
  const texts = useTexts()
  const { colors } = useTheme()
  const { close } = useScene()
  const seeThrough = {
    MainHeader: {
      textColor: colors.WHITE,
      androidBackgroundColor: 'transparent',
      borderColor: 'transparent',
      enabledIosBlur: false,
    },
  }
  function cancel() {
    analyticsEvent('qr_cancel')
    close()
  }

  const button = (
    <LeftBackButton title={texts.CANCEL} titleColor={colors.WHITE} testID="QRLogin Cancel" onPress={cancel} />
  )
  return (
    <ThemeCustomProvider customStyles={seeThrough}>
      <MainHeader title={texts.QR_TITLE} leftIcon={button} />
    </ThemeCustomProvider>
  )
}

/** Examines what the camera has read, and signs in with it. */
function useScannedCode(ways: Parameters<typeof tellQrFailure>[1]) {
  const dispatch = useAppDispatch()
  const [isLoading, setLoading] = useState(false)
  const [leaving] = useState(() => new AbortController())

  // Whoever has left must not find himself signed in a moment later.
  useEffect(() => () => leaving.abort(), [leaving])

  function handleError(code: string) {
    if (leaving.signal.aborted) return
    setLoading(false)
    tellQrFailure(code, ways)
  }

  async function signIn({ account, token }: QrLogin) {
    setLoading(true)
    const { isConnected } = await network.check()
    if (leaving.signal.aborted) return
    if (isConnected === false) return handleError('OFFLINE')

    try {
      await dispatch(loginQR(account, token, leaving.signal))
      analyticsEvent('qr_auth_success')
    } catch (error) {
      handleError(error === NO_ANSWER && (await lacksInternet()) ? 'OFFLINE' : toCode(error))
    }
  }

  function read(text: string) {
    const code = readQrLogin(text)
    if (code) void signIn(code)
    else handleError(isAppMarketLink(text) ? 'APP_MARKET' : 'EXTERNAL')
  }

  return { isLoading, read }
}

const makeStyles = ({ QRScanner }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: QRScanner.backgroundColorPage },
    // The header lies over all else, and would take the taps on the way out of the sheet.
    overHeader: { ...StyleSheet.absoluteFill, zIndex: 11 },
  })
