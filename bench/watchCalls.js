// Runs in the page: notes how long each answer with calls takes from its arrival until they are painted.
window.callAnswers = []

const Socket = window.WebSocket
window.WebSocket = class extends Socket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', ({ data }) => data.includes('"Calls"') && waitForCalls(performance.now()))
  }
}

function waitForCalls(arrival) {
  const list = document.querySelector('[data-testid=calls]')
  const before = list?.querySelector('[data-testid=call]') ? list.firstElementChild.scrollHeight : 0
  function look() {
    const list = document.querySelector('[data-testid=calls]')
    const isThere = list?.querySelector('[data-testid=call]') && list.firstElementChild.scrollHeight !== before
    if (!isThere) return requestAnimationFrame(look)
    // The frame that this belongs to is painted when the next task begins.
    setTimeout(() => window.callAnswers.push(performance.now() - arrival))
  }
  requestAnimationFrame(look)
}
