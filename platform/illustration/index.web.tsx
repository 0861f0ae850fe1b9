import type { Illustration as Draw } from './types'

/** The browser's own drawing: react-native-svg would add much to the first download. */
export const Illustration: Draw = ({ shapes, box }) => (
  <svg
    aria-hidden
    width="100%"
    height="100%"
    viewBox={`0 0 ${box.width} ${box.height}`}
    strokeLinecap="round"
    strokeLinejoin="round"
    style={{ display: 'block' }}
  >
    {shapes.map(({ path, color, opacity, line }, index) => (
      <path
        key={index}
        d={path}
        opacity={opacity}
        fill={line ? 'none' : color}
        stroke={line ? color : 'none'}
        strokeWidth={line}
      />
    ))}
  </svg>
)
