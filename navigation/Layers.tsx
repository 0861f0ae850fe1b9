import { StyleSheet, View } from 'react-native'
import { useLayers } from './openScenes'
import { Scene } from './Scene'

/** The popups, sheets and notices over the current screen. */
export function Layers() {
  return useLayers().map(({ key, name }) => (
    <View key={key} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Scene id={key} name={name} />
    </View>
  ))
}
