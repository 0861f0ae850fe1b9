/*
 * Answers with a whole content or with the one byte range that the Range header names, and passes
 * on only the bytes asked for. The header's end is inclusive, the one used here is not.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { Readable } from 'node:stream'

export interface Content {
  type: string
  size: number
  /** Bytes from `start` up to, but not including, `end`. */
  read: (start: number, end: number) => Iterable<Buffer>
}

/** Players ask for the part that they need next. */
export function sendPart(request: IncomingMessage, response: ServerResponse, { type, size, read }: Content) {
  const [, from, to] = request.headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? []
  const start = Number(from ?? 0)
  // With size 1000, "bytes=200-299" gives start 200, end 300 and a length of 100; "bytes=900-"
  // ends at 1000.
  const end = Math.min(to ? Number(to) + 1 : size, size)
  if (start >= end) return response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end()
  if (from) response.setHeader('Content-Range', `bytes ${start}-${end - 1}/${size}`)
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'Content-Length': end - start }
  response.writeHead(from ? 206 : 200, headers)
  if (request.method === 'HEAD') response.end()
  else Readable.from(read(start, end)).pipe(response)
}
