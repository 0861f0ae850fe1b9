// Runs in the page: the browser's tools note each message of a socket, and need longer for a big one than the app does.
// So the app gets it in a task of its own, once they are done. On a phone nobody listens in.
const BareSocket = window.WebSocket
window.delivered = [] // times until which a message held up the page, not the app

window.WebSocket = class extends BareSocket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', event => {
      if (!event.isTrusted) return // it comes for the second time
      event.stopImmediatePropagation()
      window.delivered.push(performance.now())
      setTimeout(() => {
        const copy = new MessageEvent('message', { data: event.data })
        window.delivered.push(performance.now())
        this.dispatchEvent(copy)
      })
    })
  }
}
