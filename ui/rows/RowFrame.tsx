import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent, type Role } from 'react-native'
import { SceneRouter, type SceneKey } from '@/core/router'
import { findPressPlace } from '@/platform/press'
import type { PressPlace } from '@/platform/press/types'
import { useStyles } from '@/theme/useTheme'
import { logPress } from '../buttons/logPress'
import type { SingleClick } from '../buttons/useSingleClick'
import { useWaiting } from '../buttons/useWaiting'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { makeRowStyles, WHITE_SPACE } from './rowStyles'

const GUARD_MS = 1_000

/** What every list row takes, whatever it shows. */
export interface RowProps {
  /** The row stays lit while the promise that it returns is open. */
  onPress?: (place: PressPlace) => void
  /** The scene that `onPress` opens: a press does nothing while it is on top. */
  nextSceneKey?: SceneKey
  /** Every tap counts, at once. */
  allowDoubleClick?: boolean
  /** Called on every press, before `onPress` and without it too. */
  analyticsEvent?: () => void
  /** The highlight reaches the screen's edges. */
  disableWhiteSpace?: boolean
  disableBottomLine?: boolean
  lineColor?: string
  /** For a row that is chosen or not. */
  checked?: boolean
  role?: Role
  testID?: string
  /** Unless given, its texts. */
  accessibilityLabel?: string
}

interface RowFrameProps extends RowProps {
  /** Shared by the rows of a kind: after one has acted, the others wait too. */
  singleClick: SingleClick
  onPressIn?: () => void
  onPressOut?: () => void
  /** Without it a press held long counts as a press. */
  onLongPress?: (place: PressPlace) => void
  /** Highlighted without being pressed. */
  isLit?: boolean
  withoutTouchEffect?: boolean
  /** The content holds buttons of its own. */
  isTouchText?: boolean
  paddingTopBottom?: number
  /** Room before the content. */
  indent?: number
  lineIndent?: number
  /** They lie over the row and take their own touches. */
  buttons?: ReactNode
  children: ReactNode
}

/** Touches, highlight and separator of a list row. */
export function RowFrame(row: RowFrameProps) {
  const { onPress, nextSceneKey, onLongPress, checked, disableWhiteSpace, paddingTopBottom, indent } = row
  const styles = useStyles(makeRowStyles)
  const { isWaiting, waitFor } = useWaiting()

  const role = row.role ?? (checked === undefined ? onPress && 'button' : 'checkbox')
  const edge = disableWhiteSpace ? styles.edgeToEdge : styles.row
  const padding = paddingTopBottom && paddingTopBottom + (disableWhiteSpace ? WHITE_SPACE : 0)
  const isOnTop = () => nextSceneKey !== undefined && nextSceneKey === SceneRouter.currentScene

  function press(event: GestureResponderEvent) {
    logPress('UniversalRow:onPressMethod')
    row.analyticsEvent?.()
    if (!onPress || isOnTop() || isWaiting) return

    const place = findPressPlace(event)
    const act = () => void waitFor(onPress(place))
    if (row.allowDoubleClick) act()
    else row.singleClick(act, GUARD_MS)
  }

  const touchArea = (
    <Pressable
      role={role}
      aria-busy={isWaiting || undefined}
      aria-checked={checked}
      aria-label={row.accessibilityLabel}
      accessible={!row.isTouchText}
      tabIndex={onPress ? 0 : -1}
      testID={row.testID}
      onPress={press}
      onPressIn={() => !isOnTop() && row.onPressIn?.()}
      onPressOut={() => !isOnTop() && row.onPressOut?.()}
      onLongPress={onLongPress && (event => onLongPress(findPressPlace(event)))}
      style={({ pressed }) => [
        styles.row,
        disableWhiteSpace && styles.edgeToEdge,
        padding ? { paddingTop: padding, paddingBottom: padding } : undefined,
        indent ? { paddingLeft: edge.paddingHorizontal + indent } : undefined,
        (row.isLit || isWaiting || (pressed && onPress && !row.withoutTouchEffect)) && styles.lit,
      ]}
    >
      {row.children}
    </Pressable>
  )

  return (
    <>
      {row.buttons ? (
        <View style={fixed.wide}>
          {touchArea}
          {row.buttons}
        </View>
      ) : (
        touchArea
      )}
      {!row.disableBottomLine && <HorisontalLine leftRightMargin marginLeft={row.lineIndent} color={row.lineColor} />}
    </>
  )
}

const fixed = StyleSheet.create({ wide: { width: '100%' } })
