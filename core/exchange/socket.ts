export interface Socket {
  send(text: string): void
  close(): void
}

export interface SocketEvents {
  onOpen(): void
  onText(text: string): void
  onClose(): void
}

export type OpenSocket = (url: string, events: SocketEvents) => Socket

export const openSocket: OpenSocket = (url, events) => {
  try {
    const socket = new WebSocket(url)
    socket.onopen = events.onOpen
    socket.onmessage = ({ data }) => events.onText(String(data))
    socket.onclose = events.onClose
    return socket
  } catch {
    // An address that the system refuses is like an exchange that hangs up at once.
    setTimeout(events.onClose)
    return { send() {}, close() {} }
  }
}
