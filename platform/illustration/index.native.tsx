import { Path, Svg } from 'react-native-svg'
import type { Illustration as Draw } from './types'

export const Illustration: Draw = ({ shapes, box, width, height }) => (
  <Svg
    accessible={false}
    width={width}
    height={height}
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
