import { StyleSheet } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { BOX, GROUND_OPACITY, mirror, type VectorImage as Draw } from './types'

export type { Drawing } from './types'

export const VectorImage: Draw = ({ drawing, color, width, height, mirrorX, mirrorY, style }) => (
  <Svg
    width={width}
    height={height}
    viewBox={drawing.box ?? BOX}
    style={StyleSheet.flatten([mirror(mirrorX, mirrorY), style])}
  >
    {drawing.ground && <Path d={drawing.ground} fill={color} fillOpacity={GROUND_OPACITY} />}
    <Path d={drawing.path} fill={color} />
  </Svg>
)
