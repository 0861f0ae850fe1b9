import type { Arc } from '@/platform/arcs/types'

/** The kinds of calls that the chart tells apart, as the history names them. */
export type Kind = 'in' | 'out' | 'missed'

/** Missed calls are among the incoming ones. */
export type CallsCount = Record<Kind, number>

/** Where a label stands: so far below the upper edge of the chart, at its left or right side. */
export interface Place {
  side: 'left' | 'right'
  top: number
}

export const CHART_HEIGHT = 327

/** Of both rings; the outer one begins where the inner one ends. */
const RING_WIDTH = 19
const OUTER_RADIUS = 85.5
const INNER_RADIUS = OUTER_RADIUS - RING_WIDTH
export const RINGS_RADIUS = OUTER_RADIUS + RING_WIDTH / 2

const GROWTH_MS = 1_000
/** The incoming calls keep ahead of the ring that they cover. */
const AHEAD = 0.95

/** The only kind of calls there is: it has the chart to itself. */
export function findOnlyKind(counts: CallsCount): 'in' | 'out' | undefined {
  if (counts.missed || (counts.in && counts.out)) return undefined
  return (counts.in && 'in') || (counts.out && 'out') || undefined
}

/** The inner ring holds incoming and outgoing calls; over the incoming ones the outer ring shows how many were missed. */
export function planArcs(counts: CallsCount, colors: Record<Kind, string>, scale: number): Arc[] {
  const outer = { radius: OUTER_RADIUS * scale, width: RING_WIDTH * scale, duration: GROWTH_MS }
  const inner = { ...outer, radius: INNER_RADIUS * scale }
  const only = findOnlyKind(counts)
  if (only) return [{ ...outer, color: colors[only], share: 1 }]

  const share = shareOfIncoming(counts)
  const missed = counts.in && (share * counts.missed) / counts.in
  const arcs = [
    { ...inner, color: colors.out, share: 1 },
    { ...inner, color: colors.in, share, duration: GROWTH_MS * share * AHEAD },
    { ...outer, color: colors.missed, share: missed },
  ]
  return arcs.filter(arc => arc.share > 0)
}

const shareOfIncoming = (counts: CallsCount) => counts.in && counts.in / (counts.in + counts.out)

const left = (top: number): Place => ({ side: 'left', top })
const right = (top: number): Place => ({ side: 'right', top })

/** Each label stands near its arc. The only kind there is has none: its count is in the middle. */
export function placeLabels(counts: CallsCount): Partial<Record<Kind, Place>> {
  const only = findOnlyKind(counts)
  if (only) return { [only === 'in' ? 'out' : 'in']: left(267), missed: right(267) }
  if (counts.in && !counts.out) return { in: right(251), out: left(267), missed: right(20) }
  if (!counts.in || counts.missed) return { in: right(251), out: left(58), missed: right(20) }

  const share = shareOfIncoming(counts)
  if (share > 0.75) return { in: left(251), out: left(58), missed: right(267) }
  return { in: right(58), out: left(share < 0.5 ? 251 : 58), missed: right(267) }
}
