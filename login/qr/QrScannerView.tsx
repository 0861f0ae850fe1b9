import { type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOpened } from '@/core/analytics/useOpened'
import { QrCamera, type QrCameraHandle } from '@/platform/camera'
import { useTheme } from '@/theme/useTheme'
import { Spinner } from '@/ui/icons/Spinner'
import { Marker, useWindowPlace } from './Marker'

interface QrScannerViewProps {
  ref: Ref<QrCameraHandle>
  /** A hint above the window. */
  text: string
  /** A code has been read and is being examined. */
  loading: boolean
  onRead: (text: string) => void
}

/** What the camera sees, with a window that shows where the code belongs. */
export function QrScannerView({ ref, text, loading, onRead }: QrScannerViewProps) {
  const { QRScanner: theme } = useTheme()
  const { top, side } = useWindowPlace()

  useOpened('QR')

  return (
    <View style={StyleSheet.absoluteFill}>
      <QrCamera ref={ref} onRead={onRead} style={StyleSheet.absoluteFill} />
      {loading && <View style={[StyleSheet.absoluteFill, { backgroundColor: theme.backgroundColorPage }]} />}
      <Marker text={text} />
      {loading && (
        <View style={[styles.spinner, { top, height: side }]}>
          <Spinner size="large" color={theme.textColor} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
})
