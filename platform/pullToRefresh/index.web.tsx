import { useRef } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { AddedProps, RefreshControlProps } from './types'
import { usePull } from './usePull'

/** The browser has no pull of its own. A plain scroll view is drawn inside this control, a list draws it in itself. */
export function RefreshControl({ children, ...control }: RefreshControlProps & AddedProps) {
  if (!children) return <Indicator {...control} />
  return (
    <View style={styles.frame}>
      <Indicator {...control} />
      {children}
    </View>
  )
}

function Indicator({ refreshing, onRefresh, progressViewOffset = 0, color, label }: RefreshControlProps) {
  const anchor = useRef<HTMLDivElement>(null)
  const pulled = usePull(anchor, onRefresh)
  const isSpinning = refreshing || pulled > 0

  return (
    <div ref={anchor} style={ANCHOR}>
      <div style={{ ...PLACE, top: progressViewOffset + pulled }}>
        {isSpinning && <ActivityIndicator color={color} style={styles.disc} />}
        {!isSpinning && (
          <button
            aria-label={label}
            data-testid="reload"
            onClick={onRefresh}
            style={{ ...BUTTON, color }}
            onFocus={event => (event.currentTarget.style.opacity = '1')}
            onBlur={event => (event.currentTarget.style.opacity = '0')}
          >
            ↻
          </button>
        )}
      </div>
    </div>
  )
}

const SIZE = 32

/**
 * Takes no room and no touches, and stays at the top while the rows move below it; a list gives its titles the layer
 * of their row.
 */
const ANCHOR = { position: 'sticky', top: 0, height: 0, zIndex: 1_000_000, pointerEvents: 'none' } as const
const PLACE = { position: 'absolute', left: '50%', marginLeft: -SIZE / 2, width: SIZE, height: SIZE } as const
const DISC = { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: 'white' }
/** For the keyboard and screen readers. A mouse has the wheel; for it the button would only lie in the way. */
const BUTTON = { ...DISC, border: 0, fontSize: 18, opacity: 0, boxShadow: '0 1px 4px #00000040' }

const styles = StyleSheet.create({
  /** The scroll view keeps its own style: with its margins here as well it would move twice as far. */
  frame: { flex: 1 },
  disc: { ...DISC, boxShadow: '0 1px 4px #00000040' },
})
