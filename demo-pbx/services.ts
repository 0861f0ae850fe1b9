import { createHash } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { Readable } from 'node:stream'
import { buffer } from 'node:stream/consumers'
import { openControlDoor } from './controlDoor'
import { parseCallId } from './company/findCalls'
import type { Exchange } from './exchange'
import { drawPortrait } from './picture'
import { sendJson } from './sendJson'
import { readSound, soundSize } from './sound'

type Service = (exchange: Exchange, request: IncomingMessage, response: ServerResponse, path: string) => unknown

/** What the app fetches beside its session, by the beginning of the path. */
const services: [start: string, service: Service][] = [
  ['/control/', openControlDoor],
  ['/config', sendAppConfig],
  ['/sys/metric', takeMetric],
  ['/avatar/', sendAvatar],
  ['/records/', sendRecord],
  ['/sys/getfile/', sendGreeting],
  ['/share/img.php', sendSharePicture],
]

export async function serve(exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*')
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, DELETE')
  response.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type, If-None-Match, Range')
  response.setHeader('Access-Control-Expose-Headers', 'ETag, Content-Range, Content-Length')
  if (request.method === 'OPTIONS') return response.writeHead(204).end()
  const { pathname } = new URL(request.url ?? '/', 'http://any')
  const [start, service] = services.find(([beginning]) => pathname.startsWith(beginning)) ?? []
  if (!start || !service) return response.writeHead(404).end()
  try {
    await service(exchange, request, response, decodeURIComponent(pathname.slice(start.length)))
  } catch (error) {
    response.writeHead(400).end(String(error))
  }
}

function sendAppConfig(_exchange: Exchange, _request: IncomingMessage, response: ServerResponse) {
  sendJson(response, { qr: true })
}

async function takeMetric({ control }: Exchange, request: IncomingMessage, response: ServerResponse) {
  control.metrics.push(JSON.parse(String(await buffer(request))))
  response.writeHead(204).end()
}

function sendAvatar({ company }: Exchange, request: IncomingMessage, response: ServerResponse, path: string) {
  const person = company.people.find(({ login }) => `${login}/` === path)
  if (!person?.picture) return response.writeHead(404).end()
  const { type, data: picture } =
    person.picture === 'drawn' ? { type: 'image/png', data: drawPortrait(seedOf(person.login)) } : person.picture
  const tag = `"${createHash('sha1').update(picture).digest('hex').slice(0, 16)}"`
  response.setHeader('ETag', tag)
  if (request.headers['if-none-match'] === tag) return response.writeHead(304).end()
  response.writeHead(200, { 'Content-Type': type, 'Content-Length': picture.length })
  response.end(request.method === 'HEAD' ? undefined : picture)
}

function sendRecord({ company }: Exchange, request: IncomingMessage, response: ServerResponse, path: string) {
  const place = parseCallId(path.replace(/^call-|\.wav$/g, ''))
  const call = place && company.calls.find(place.day, place.place)
  if (!call?.seconds) return response.writeHead(404).end()
  sendSound(request, response, call.seconds, call.place)
}

function sendGreeting(_exchange: Exchange, request: IncomingMessage, response: ServerResponse, path: string) {
  const seed = seedOf(path)
  sendSound(request, response, 4 + (seed % 8), seed)
}

/** Players ask for the part that they need next. */
function sendSound(request: IncomingMessage, response: ServerResponse, seconds: number, seed: number) {
  const size = soundSize(seconds)
  const [, from, to] = request.headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? []
  const start = Number(from ?? 0)
  const end = Math.min(to ? Number(to) + 1 : size, size)
  if (start >= end) return response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end()
  if (from) response.setHeader('Content-Range', `bytes ${start}-${end - 1}/${size}`)
  const headers = { 'Content-Type': 'audio/wav', 'Accept-Ranges': 'bytes', 'Content-Length': end - start }
  response.writeHead(from ? 206 : 200, headers)
  if (request.method === 'HEAD') response.end()
  else Readable.from(readSound(seconds, seed, start, end)).pipe(response)
}

/** Draws only for requests that carry the right signature. */
async function sendSharePicture(_exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  const headers = { 'Content-Type': request.headers['content-type'] ?? '' }
  const form = await new Response(await buffer(request), { headers }).formData()
  // The types of React Native hide that a form can be read.
  const { partner, domain, slide, key } = Object.fromEntries(form as unknown as Iterable<[string, string]>)
  const signature = createHash('md5').update(`${SHARE_SALT}${domain}${partner}${slide}`).digest('hex')
  if (key !== signature) return sendJson(response, { status: 'error' })
  const image = drawPortrait(seedOf(slide ?? ''), 400).toString('base64')
  sendJson(response, { status: 'ok', image: `data:image/png;base64,${image}` })
}

/** `npm start` gives the app the same one. */
const SHARE_SALT = 'demo-share'

const seedOf = (name: string) => createHash('sha1').update(name).digest().readUInt16BE()
