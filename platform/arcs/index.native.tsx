import { useRef } from 'react'
import { Circle, G, Svg } from 'react-native-svg'
import type { Arcs as Draw } from './types'
import { useGrowth } from './useGrowth'

export const Arcs: Draw = ({ size, arcs: given }) => {
  const circles = useRef<(Circle | null)[]>([])
  const arcs = useGrowth(given, (index, hidden) => circles.current[index]?.setNativeProps({ strokeDashoffset: hidden }))
  return (
    <Svg accessible={false} width={size} height={size}>
      <G fill="none" rotation={-90} origin={[size / 2, size / 2]}>
        {arcs.map(({ radius, width, color, length, hidden }, index) => (
          <Circle
            key={index}
            ref={circle => void (circles.current[index] = circle)}
            cx={size / 2}
            cy={size / 2}
            r={radius}
            stroke={color}
            strokeWidth={width}
            strokeDasharray={[length, length]}
            strokeDashoffset={hidden}
          />
        ))}
      </G>
    </Svg>
  )
}
