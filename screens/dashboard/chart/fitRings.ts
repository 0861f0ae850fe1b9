import { RINGS_RADIUS } from './plan'

/** What a label takes beside its caption: its icon and its distances. */
const BESIDE_CAPTION = 42
/** A letter of the captions is about so wide. */
const LETTER = 7.6
const CAPTION_HEIGHT = 20
/** From the middle of the rings up to the upper edge of a label beside them. */
const ABOVE_MIDDLE = 95
/** Smaller rings would look lost. */
const SMALLEST = 0.7
/** Bigger texts need the whole width. */
const BIGGEST_TEXT = 1.15

interface Room {
  /** Of the chart. */
  width: number
  /** Between the chart's side and a label. */
  inset: number
  /** The longest one that stands beside the rings, "" for none. */
  caption: string
  fontScale: number
}

/** How big the rings can be beside their labels, 1 at most; 0 when the labels have to stand below. */
export function fitRings({ width, inset, caption, fontScale }: Room): number {
  if (fontScale > BIGGEST_TEXT) return 0
  const across = width / 2 - inset - BESIDE_CAPTION - caption.length * LETTER * fontScale
  const up = ABOVE_MIDDLE - CAPTION_HEIGHT * fontScale
  const scale = across < 0 ? 0 : Math.min(1, Math.hypot(across, up) / RINGS_RADIUS)
  return scale < SMALLEST ? 0 : scale
}
