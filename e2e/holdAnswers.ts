import type { Exchange } from '../demo-pbx/exchange'

/** The answers to a command wait until `release` is called. `asked` settles when the command has come. */
export function holdAnswers(exchange: Exchange, command: string) {
  const answer = exchange.answer.bind(exchange)
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  const asked = new Promise<void>(resolve => {
    exchange.answer = async (session, request) => {
      if (request[''] === command) {
        resolve()
        await held
      }
      return answer(session, request)
    }
  })
  return { asked, release }
}
