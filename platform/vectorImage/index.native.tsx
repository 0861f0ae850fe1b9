import { Path, Svg } from 'react-native-svg'
import { BOX, GROUND_OPACITY, type VectorImage as Draw } from './types'

export type { Drawing } from './types'

export const VectorImage: Draw = ({ drawing, color, width, height, mirrorX, mirrorY }) => (
  <Svg
    width={width}
    height={height}
    viewBox={drawing.box ?? BOX}
    style={(mirrorX || mirrorY) && { transform: [{ scaleX: mirrorX ? -1 : 1 }, { scaleY: mirrorY ? -1 : 1 }] }}
  >
    {drawing.ground && <Path d={drawing.ground} fill={color} fillOpacity={GROUND_OPACITY} />}
    <Path d={drawing.path} fill={color} />
  </Svg>
)
