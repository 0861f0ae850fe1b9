// Runs in the page: calls `note` after each frame in which a list has moved, when everything that it drew is in place.
function afterMoves(listId, note) {
  const list = document.querySelector(`[data-testid=${listId}]`)
  const scroller = list.firstElementChild
  let last = performance.now()
  let lastTop = scroller.scrollTop
  const notes = (window.notes = [])

  const afterFrame = new MessageChannel()
  afterFrame.port1.onmessage = ({ data: now }) => {
    if (scroller.scrollTop !== lastTop) notes.push(note(list, now - last))
    last = now
    lastTop = scroller.scrollTop
  }
  function onFrame(now) {
    if (window.notes !== notes) return
    afterFrame.port2.postMessage(now)
    requestAnimationFrame(onFrame)
  }
  requestAnimationFrame(onFrame)
}

/** How long the frames take. */
window.watchTimes = listId => afterMoves(listId, (list, ms) => ms)

/** What they show. Looking takes time of its own. */
window.watchRows = (listId, rowId) =>
  afterMoves(listId, list => ({ hole: findHole(list, rowId), elements: list.getElementsByTagName('*').length }))

/** The height of the biggest strip without a row. */
function findHole(list, rowId) {
  const { top, bottom } = list.getBoundingClientRect()
  const rows = [...list.querySelectorAll(`[data-testid^=${rowId}]`)].map(row => row.getBoundingClientRect())
  let covered = top
  let hole = 0
  for (const row of rows.sort((a, b) => a.top - b.top)) {
    hole = Math.max(hole, Math.min(row.top, bottom) - covered)
    covered = Math.max(covered, row.bottom)
  }
  return Math.max(hole, bottom - covered)
}
