// Runs in the page: notes how long the ranking of the employees takes to be painted.
window.rankingTimes = { answers: [], choices: [] }

const Socket = window.WebSocket
window.WebSocket = class extends Socket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', ({ data }) => data.includes('"@other"') && waitForRanking('answers'))
  }
}

/** From its report on, a choice is only a matter of drawing. */
window.watchChoices = () => {
  const { sentEvents } = window
  const push = sentEvents.push.bind(sentEvents)
  sentEvents.push = event => {
    if (event.to === 'metrics' && /^f_staff_stat_(type|comp)$/.test(event.name)) waitForRanking('choices')
    return push(event)
  }
}

const readFirst = () => document.querySelector('[data-testid=employee]')?.getAttribute('aria-label')

function waitForRanking(kind) {
  if (!document.querySelector('[data-testid=statistic_employees]')) return
  const start = performance.now()
  const before = readFirst()
  function look() {
    const first = readFirst()
    if (!first || first === before) return requestAnimationFrame(look)
    // The frame that this belongs to is painted when the next task begins.
    setTimeout(() => window.rankingTimes[kind].push(performance.now() - start))
  }
  requestAnimationFrame(look)
}
