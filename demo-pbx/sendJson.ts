/*
 * Answers with status 200 and the given value as JSON.
 */
import type { ServerResponse } from 'node:http'

export function sendJson(response: ServerResponse, value: unknown) {
  response.writeHead(200, { 'Content-Type': 'application/json' }).end(JSON.stringify(value))
}
