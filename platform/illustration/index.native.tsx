import { Path, Svg } from 'react-native-svg'
import type { Illustration as Draw } from './types'

export const Illustration: Draw = ({ shapes, box }) => (
  <Svg
    accessible={false}
    width="100%"
    height="100%"
    viewBox={`0 0 ${box.width} ${box.height}`}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {shapes.map(({ path, color, opacity, line }, index) => (
      <Path
        key={index}
        d={path}
        opacity={opacity}
        fill={line ? 'none' : color}
        stroke={line ? color : 'none'}
        strokeWidth={line}
      />
    ))}
  </Svg>
)
