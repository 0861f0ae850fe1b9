import { useRef } from 'react'
import type { Arcs as Draw } from './types'
import { useGrowth } from './useGrowth'

export const Arcs: Draw = ({ size, arcs: given }) => {
  const group = useRef<SVGGElement>(null)
  const arcs = useGrowth(given, (index, hidden) =>
    group.current?.children[index]?.setAttribute('stroke-dashoffset', String(hidden)),
  )
  return (
    <svg aria-hidden width={size} height={size} style={{ display: 'block' }}>
      <g ref={group} fill="none" transform={`rotate(-90 ${size / 2} ${size / 2})`}>
        {arcs.map(({ radius, width, color, length, hidden }, index) => (
          <circle
            key={index}
            cx={size / 2}
            cy={size / 2}
            r={radius}
            stroke={color}
            strokeWidth={width}
            strokeDasharray={length}
            strokeDashoffset={hidden}
          />
        ))}
      </g>
    </svg>
  )
}
