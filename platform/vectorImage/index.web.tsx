import { StyleSheet } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'
import { BOX, GROUND_OPACITY, mirror, type VectorImage as Draw } from './types'

export type { Drawing } from './types'

/** The browser's own drawing: react-native-svg would add much to the first download. */
export const VectorImage: Draw = ({ drawing, color, width, height, mirrorX, mirrorY, style }) =>
  createElement('svg', {
    'aria-hidden': true,
    width,
    height,
    viewBox: drawing.box ?? BOX,
    fill: color,
    style: [styles.image, mirror(mirrorX, mirrorY), style],
    children: (
      <>
        {drawing.ground && <path d={drawing.ground} opacity={GROUND_OPACITY} />}
        <path d={drawing.path} />
      </>
    ),
  })

const styles = StyleSheet.create({ image: { flexShrink: 0 } })
