import { StyleSheet, Text, View } from 'react-native'
import { limitText } from '@/platform/styles'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'

const HINT_LINES = 4
const STROKE = 4
/** Wide enough to darken the whole screen around the window. */
const SHADE = 2000

/** Where the square window lies in which the code is to be seen. */
export function useWindowPlace() {
  const { QRScanner: theme } = useTheme()
  const { width, isSmallScreen } = useScreenSize()
  const hintTop = isIos ? (isSmallScreen ? 100 : 124) : 94
  const padding = theme.markerOffsetX - theme.textOffsetX
  return {
    hintTop,
    padding,
    top: hintTop + HINT_LINES * theme.lineHeight + 2 * padding + 22,
    side: width - 2 * theme.markerOffsetX,
  }
}

/** Darkens everything but the window, marks its corners, and says above it what to do. */
export function Marker({ text }: { text: string }) {
  const styles = useStyles(makeStyles)
  const { hintTop, padding, top, side } = useWindowPlace()
  const arm = side / 4 // so that marks and gaps are equally long

  return (
    <View pointerEvents="none" style={styles.overlay}>
      <View style={[styles.shade, { top: top - SHADE, width: side + 2 * SHADE, height: side + 2 * SHADE }]} />
      <View style={[styles.window, { top, width: side, height: side }]}>
        {corners.map(corner => (
          <View key={corner} style={[styles.corner, styles[corner], { width: arm, height: arm }]} />
        ))}
      </View>
      <View style={[styles.hint, { top: hintTop, padding }]}>
        <Text {...limitText(1.3)} style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
  )
}

const corners = ['topLeft', 'topRight', 'bottomRight', 'bottomLeft'] as const

const makeStyles = ({ constants, QRScanner: theme }: Theme) =>
  StyleSheet.create({
    overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
    // A frame so thick that nothing is left to see but the window in its middle.
    shade: {
      position: 'absolute',
      left: theme.markerOffsetX - SHADE,
      borderWidth: SHADE,
      borderRadius: SHADE + theme.markerRadius,
      borderColor: theme.backgroundColor,
    },
    window: { position: 'absolute', left: theme.markerOffsetX },
    corner: { position: 'absolute', borderColor: theme.textColor },
    topLeft: {
      top: 0,
      left: 0,
      borderTopWidth: STROKE,
      borderLeftWidth: STROKE,
      borderTopLeftRadius: theme.markerRadius,
    },
    topRight: {
      top: 0,
      right: 0,
      borderTopWidth: STROKE,
      borderRightWidth: STROKE,
      borderTopRightRadius: theme.markerRadius,
    },
    bottomRight: {
      bottom: 0,
      right: 0,
      borderBottomWidth: STROKE,
      borderRightWidth: STROKE,
      borderBottomRightRadius: theme.markerRadius,
    },
    bottomLeft: {
      bottom: 0,
      left: 0,
      borderBottomWidth: STROKE,
      borderLeftWidth: STROKE,
      borderBottomLeftRadius: theme.markerRadius,
    },
    hint: {
      position: 'absolute',
      left: theme.textOffsetX,
      right: theme.textOffsetX,
      borderRadius: theme.textRadius,
      backgroundColor: theme.backgroundColor,
    },
    text: { ...constants.fontNormal, color: theme.textColor, fontSize: theme.fontSize, lineHeight: theme.lineHeight },
  })
