import type { Exchange } from '../demo-pbx/exchange'

/** The answers to a command with these fields wait until `release` is called. `asked` settles when it has come. */
export function holdAnswers(exchange: Exchange, command: string, fields: Record<string, unknown> = {}) {
  const isHeld = (request: Record<string, unknown>) =>
    Object.entries({ '': command, ...fields }).every(([name, value]) => request[name] === value)
  const answer = exchange.answer.bind(exchange)
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  const asked = new Promise<void>(resolve => {
    exchange.answer = async (session, request) => {
      if (isHeld(request)) {
        resolve()
        await held
      }
      return answer(session, request)
    }
  })
  return { asked, release }
}
