// Runs in the page: the browser's tools note each message of a socket, and need longer for a big one than the app does.
// So the app gets it in a task of its own, once they are done. On a phone nobody listens in.
const BareSocket = window.WebSocket
window.noted = [] // when big ones came: the tasks around these moments are the tools' own

window.WebSocket = class extends BareSocket {
  constructor(...address) {
    super(...address)
    this.addEventListener('message', event => {
      if (!event.isTrusted) return // it comes for the second time
      event.stopImmediatePropagation()
      if (event.data.length > 100_000) window.noted.push(performance.now())
      setTimeout(() => this.dispatchEvent(new MessageEvent('message', { data: event.data })))
    })
  }
}
