import type { FitText } from './types'

/** Draws a text smaller that a browser would cut off. */
export const fitText: FitText = text => {
  if (!(text instanceof HTMLElement)) return
  fit(text)
  void document.fonts.ready.then(() => fit(text)) // each face has its own width
}

function fit(text: HTMLElement) {
  text.style.fontSize = ''
  const share = text.clientWidth / text.scrollWidth
  if (share < 1) text.style.fontSize = `${Math.floor(parseFloat(getComputedStyle(text).fontSize) * share)}px`
}
