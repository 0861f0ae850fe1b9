import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useScreenSize } from '@/ui/useScreenSize'
import { Picture } from '@/ui/pictures/Picture'
import { welcome, WELCOME_BOX } from './pictures/welcome'

/** Fills what the page leaves free with a picture, if there is room for it. */
export function Foot() {
  const { width, bottomInset } = useScreenSize()
  const [room, setRoom] = useState(0)
  const height = (width * WELCOME_BOX.height) / WELCOME_BOX.width

  return (
    <View
      style={[styles.room, { minHeight: bottomInset || 20 }]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {room > height && (
        <View style={[styles.picture, { height }]}>
          <Picture parts={welcome} box={WELCOME_BOX} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { flexGrow: 1 },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
})
