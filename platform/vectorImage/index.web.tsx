import { BOX, GROUND_OPACITY, type VectorImage as Draw } from './types'

export type { Drawing } from './types'

const STYLE = { display: 'block', flexShrink: 0 }

/** The browser's own drawing: react-native-svg would add much to the first download. */
export const VectorImage: Draw = ({ drawing, color, width, height, mirrorX, mirrorY }) => (
  <svg
    aria-hidden
    width={width}
    height={height}
    viewBox={drawing.box ?? BOX}
    fill={color}
    style={mirrorX || mirrorY ? { ...STYLE, transform: `scale(${mirrorX ? -1 : 1}, ${mirrorY ? -1 : 1})` } : STYLE}
  >
    {drawing.ground && <path d={drawing.ground} opacity={GROUND_OPACITY} />}
    <path d={drawing.path} />
  </svg>
)
