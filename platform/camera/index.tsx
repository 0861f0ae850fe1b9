import { CameraView } from 'expo-camera'
import { useImperativeHandle, useRef, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useCodeReader } from './codeReader'

export interface QrCameraHandle {
  /** Looks for the next code. */
  reactivate: () => void
}

interface QrCameraProps {
  ref?: Ref<QrCameraHandle>
  /** Gets the text of a code, once: the camera reads no other until it is set going again. */
  onRead: (text: string) => void
  style?: StyleProp<ViewStyle>
}

/** What the camera sees. Needs the camera permission. */
export function QrCamera({ ref, onRead, style }: QrCameraProps) {
  const canRead = useCodeReader()
  const hasRead = useRef(false)
  useImperativeHandle(ref, () => ({ reactivate: () => void (hasRead.current = false) }), [])

  const read = ({ data }: { data: string }) => {
    if (hasRead.current || !data) return
    hasRead.current = true
    onRead(data)
  }

  return (
    <CameraView
      testID="camera"
      style={style}
      barcodeScannerSettings={QR_ONLY}
      onBarcodeScanned={canRead ? read : undefined}
    />
  )
}

const QR_ONLY = { barcodeTypes: ['qr' as const] }
