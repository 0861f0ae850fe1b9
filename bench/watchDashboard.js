// Runs in the page: notes how long the day's figures take from their answer until they are painted, and each frame of the second in which the rings grow.
window.figures = []

const Socket = window.WebSocket
window.WebSocket = class extends Socket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', ({ data }) => data.includes('"interval"') && waitForFigures(performance.now()))
  }
}

function waitForFigures(arrival) {
  if (!document.querySelector('[data-testid=today_all]')) return requestAnimationFrame(() => waitForFigures(arrival))
  setTimeout(() => {
    const frames = []
    const start = performance.now()
    window.figures.push({ ms: start - arrival, frames })
    let last = start
    requestAnimationFrame(function note(now) {
      frames.push(now - last)
      last = now
      if (now - start < 1000) requestAnimationFrame(note)
    })
  })
}
