import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Exchange } from './exchange'

/** Everything that the app fetches over HTTP beside its session. */
export async function serve(exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*')
  response.setHeader('Access-Control-Allow-Headers', '*, Authorization, Content-Type, If-None-Match, Range')
  if (request.method === 'OPTIONS') return response.writeHead(204).end()
  const { pathname } = new URL(request.url ?? '/', 'http://any')
  if (pathname === '/config') return sendJson(response, { qr: true })
  if (pathname === '/sys/metric') return response.writeHead(204).end()
  response.writeHead(404).end()
}

function sendJson(response: ServerResponse, value: unknown) {
  response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(value))
}
