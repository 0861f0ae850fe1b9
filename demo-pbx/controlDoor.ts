import type { IncomingMessage, ServerResponse } from 'node:http'
import { json } from 'node:stream/consumers'
import type { Fault } from './control'
import { makeQrText } from './company/tokens'
import type { Exchange } from './exchange'
import { sendJson } from './sendJson'

/** What tests and curious people can do by HTTP, for example: curl -d '{"command":"users","silent":true}' …/control/fault */
const actions: Record<string, (exchange: Exchange, request: IncomingMessage) => unknown> = {
  fault: async ({ control }, request) => control.add((await json(request)) as Fault),
  clear: ({ control }) => control.clear(),
  drop: exchange => exchange.dropSockets(),
  forget: exchange => exchange.forgetSessions(),
  bye: exchange => exchange.endSessions(),
  leave: exchange => exchange.leaveSessions(),
  received: ({ control }) => control.received,
  breaches: ({ control }) => control.breaches,
  metrics: ({ control }) => control.metrics,
  qr: ({ company }, { url = '', headers }) => {
    const login = new URL(url, 'http://any').searchParams.get('login')
    const person = company.people.find(one => one.login === login)
    return person && makeQrText(person, headers.host ?? '')
  },
}

export async function openControlDoor(
  exchange: Exchange,
  request: IncomingMessage,
  response: ServerResponse,
  name: string,
) {
  const action = Object.hasOwn(actions, name) ? actions[name] : undefined
  if (!action) return response.writeHead(404).end(`Known are: ${Object.keys(actions).join(', ')}\n`)
  sendJson(response, (await action(exchange, request)) ?? null)
}
