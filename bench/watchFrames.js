// Runs in the page: looks at a list after each frame, when everything that it drew is in place.
window.watchFrames = (listId, rowId) => {
  const list = document.querySelector(`[data-testid=${listId}]`)
  const scroller = list.firstElementChild
  let last = performance.now()
  let lastTop = scroller.scrollTop
  window.frames = []

  function findHole() {
    const { top, bottom } = list.getBoundingClientRect()
    const rows = [...list.querySelectorAll(`[data-testid=${rowId}]`)].map(row => row.getBoundingClientRect())
    let covered = top
    let hole = 0
    for (const row of rows.sort((a, b) => a.top - b.top)) {
      hole = Math.max(hole, Math.min(row.top, bottom) - covered)
      covered = Math.max(covered, row.bottom)
    }
    return Math.max(hole, bottom - covered)
  }

  const afterFrame = new MessageChannel()
  afterFrame.port1.onmessage = ({ data: now }) => {
    const scrolled = scroller.scrollTop !== lastTop
    window.frames.push({ ms: now - last, scrolled, hole: findHole(), elements: list.getElementsByTagName('*').length })
    last = now
    lastTop = scroller.scrollTop
  }
  function onFrame(now) {
    afterFrame.port2.postMessage(now)
    requestAnimationFrame(onFrame)
  }
  requestAnimationFrame(onFrame)
}
