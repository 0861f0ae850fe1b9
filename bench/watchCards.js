// Runs in the page: notes how long a call's card takes to be painted, from when its row acts on the tap.
window.cardTimes = []

/** Rows judge a tap so long after it: until then they are lit. */
const ROW_WAITS_MS = 350
let tapped

// The frame that a card belongs to is painted when the next task begins.
const afterFrame = new MessageChannel()
afterFrame.port1.onmessage = ({ data: start }) => window.cardTimes.push(performance.now() - start)

addEventListener('click', () => (tapped = performance.now()), true)

new MutationObserver(() => {
  if (!tapped || !document.querySelector('[data-testid=swiper-shown] [data-testid=card_client]')) return
  const start = tapped + ROW_WAITS_MS
  tapped = undefined
  requestAnimationFrame(() => afterFrame.port2.postMessage(start))
}).observe(document, { childList: true, subtree: true })
