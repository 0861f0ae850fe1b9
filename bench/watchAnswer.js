// Runs in the page: `timeAnswer('"users"', '[data-testid^=account_]')` tells how many milliseconds lie between the
// arrival of the next such answer and the frame that shows what it brought.
const Socket = window.WebSocket
let wanted

window.WebSocket = class extends Socket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', event => {
      if (!wanted || !event.data.includes(wanted.part)) return
      const { selector, resolve } = wanted
      wanted = undefined
      const arrival = performance.now()
      const look = () => {
        if (!document.querySelector(selector)) return requestAnimationFrame(look)
        setTimeout(() => resolve(performance.now() - arrival)) // the next task begins when the frame is painted
      }
      requestAnimationFrame(look)
    })
  }
}

window.timeAnswer = (part, selector) => new Promise(resolve => (wanted = { part, selector, resolve }))

/** From the press that searches until another row stands first. */
window.timeSearch = selector =>
  new Promise(resolve => {
    const read = () => document.querySelector(selector)?.textContent
    const before = read()
    const start = performance.now()
    const look = () => {
      if (read() === before) return requestAnimationFrame(look)
      setTimeout(() => resolve(performance.now() - start))
    }
    ;[...document.querySelectorAll('[data-testid=search-button]')].at(-1).click()
    look()
  })
