import { textScale } from '../look'
import type {
  Clipped,
  ElevationStyle,
  FitText,
  FontFamily,
  GrowingText,
  LimitText,
  Unbroken,
  WholeWindow,
} from './types'

/** What is only hidden is scrolled to as soon as it takes the focus: a field of a page that is still coming in. */
const clip: object = { overflow: 'clip' }
export const clipped: Clipped = clip

const fixed: object = { position: 'fixed', top: 0, right: 0, bottom: 0, left: 0 }
export const wholeWindow: WholeWindow = fixed

/** Browsers know no elevation, so we draw the shadow that Android would. */
export const elevationStyle: ElevationStyle = height => ({
  boxShadow: `0px ${height / 2}px ${height}px rgba(0, 0, 0, ${height ? 0.2 : 0})`,
})

/**
 * Draws a text smaller that a browser would cut off: just before it is painted, when its place is known anyway, and
 * again when that changes, as on a page that was still hidden.
 */
export const fitText: FitText = most => text => {
  if (!(text instanceof HTMLElement)) return
  const draw = () => fit(text, most)
  const fitSoon = () =>
    requestAnimationFrame(() => {
      draw()
      // A face is loaded once a text needs it, and each has its own width.
      if (document.fonts.status !== 'loaded') void document.fonts.ready.then(draw)
    })
  fitSoon()
  const place = new ResizeObserver(fitSoon)
  place.observe(text)
  return () => place.disconnect()
}

function fit(text: HTMLElement, most: number) {
  text.style.fontSize = ''
  const scale = limit(text, most)
  const { fontSize, webkitLineClamp, paddingLeft, paddingRight } = getComputedStyle(text)
  if (webkitLineClamp !== 'none') return fitLines(text, parseFloat(fontSize) / scale)
  const letters = new Range()
  letters.selectNodeContents(text)
  const room = text.getBoundingClientRect().width - parseFloat(paddingLeft) - parseFloat(paddingRight)
  const share = room / letters.getBoundingClientRect().width
  if (share > 0 && share < 1) text.style.fontSize = `${Math.floor((parseFloat(fontSize) * share) / scale)}px`
}

/** Nobody knows before where the lines of a smaller text end. */
function fitLines(text: HTMLElement, normalSize: number) {
  for (let size = normalSize - 1; text.scrollHeight > text.clientHeight && size > normalSize / 2; size--) {
    text.style.fontSize = `${size}px`
  }
}

/** A browser would draw a serif face while the file is on its way, and letters that the file lacks. */
export const fontFamily: FontFamily = file => `${file}, System`

export const growingText: GrowingText = { fieldSizing: 'content' }

function limit(text: unknown, most: number) {
  const scale = Math.min(most, textScale)
  if (text instanceof HTMLElement && textScale > 1) text.style.setProperty('text-size-adjust', `${scale * 100}%`)
  return scale
}

export const limitText: LimitText = most => {
  const props: object = textScale > 1 ? { ref: (text: unknown) => void limit(text, most) } : {}
  return props
}

const block: object = { display: 'inline-block' }
export const unbroken: Unbroken = text => ({ style: block, children: text })
