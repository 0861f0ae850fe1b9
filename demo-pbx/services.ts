/*
 * Answers the plain HTTP requests that reach the exchange beside its sockets. The function serve
 * sets the cross-origin headers, finds a service by the beginning of the path and hands it the
 * decoded rest; the service then writes the response itself. Sounds and portraits that nobody
 * uploaded are computed from a seed taken from a name or call, so the same address gives the same
 * bytes and a player can fetch a sound in parts. An error thrown by a service comes back to serve
 * and becomes a 400.
 */
import { createHash } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { buffer } from 'node:stream/consumers'
import { openControlDoor } from './controlDoor'
import { parseCallId } from './company/findCalls'
import type { Exchange } from './exchange'
import { drawLandscape, drawLogo, drawPortrait } from './picture'
import { readForm } from './readForm'
import { sendJson } from './sendJson'
import { sendPart, type Content } from './sendPart'
import { readSound, soundSize } from './sound'
import { askOpinion } from './survey'
import { takeAvatar, takeSound } from './uploads'

/**
 * Gets the path without its matched beginning, already decoded. The result is awaited but not
 * used, so a service may be synchronous or not.
 */
type Service = (exchange: Exchange, request: IncomingMessage, response: ServerResponse, path: string) => unknown

/** What the app fetches beside its session, by the beginning of the path. */
const services: [start: string, service: Service][] = [
  ['/control/', openControlDoor],
  ['/config', sendAppConfig],
  ['/sys/metric', takeMetric],
  ['/avatar/', sendAvatar],
  ['/records/', sendRecord],
  ['/sys/getfile/', sendGreeting],
  ['/uploadavatar', takeAvatar],
  ['/uploadmedia', takeSound],
  ['/media/mobile/images/', sendImage],
  ['/news', sendNews],
  ['/share/img.php', sendSharePicture],
  ['/survey', askOpinion],
]

export async function serve(exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  // Set before anything is answered, so that the 404 and 400 responses carry these headers too and
  // a page of another origin can read them.
  response.setHeader('Access-Control-Allow-Origin', '*')
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, DELETE')
  response.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type, If-None-Match, Range')
  response.setHeader('Access-Control-Expose-Headers', 'ETag, Content-Range, Content-Length')
  // A browser's preflight needs no more than the headers above.
  if (request.method === 'OPTIONS') return response.writeHead(204).end()
  const { pathname } = new URL(request.url ?? '/', 'http://any')
  // The first entry that matches wins, so a beginning that is a prefix of another one has to stand
  // after it in the table.
  const [start, service] = services.find(([beginning]) => pathname.startsWith(beginning)) ?? []
  if (!start || !service) return response.writeHead(404).end()
  try {
    // For "/avatar/anna/" the service gets "anna/". The await keeps rejections of asynchronous
    // services inside this try; a malformed percent escape in the path ends in the same 400.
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
  // The path has to end with a slash, as in "anna/"; without it nobody is found.
  const person = company.people.find(({ login }) => `${login}/` === path)
  if (!person?.picture) return response.writeHead(404).end()
  const { type, data: picture } =
    person.picture === 'drawn' ? { type: 'image/png', data: drawPortrait(seedOf(person.login)) } : person.picture
  // The tag depends on the bytes alone: it changes with the picture, and a drawn portrait keeps
  // its tag because its seed comes from the login.
  const tag = `"${createHash('sha1').update(picture).digest('hex').slice(0, 16)}"`
  response.setHeader('ETag', tag)
  // The client already holds these bytes, so the answer has no body.
  if (request.headers['if-none-match'] === tag) return response.writeHead(304).end()
  response.writeHead(200, { 'Content-Type': type, 'Content-Length': picture.length })
  // HEAD gets the same headers, length included, but no bytes.
  response.end(request.method === 'HEAD' ? undefined : picture)
}

function sendRecord({ company }: Exchange, request: IncomingMessage, response: ServerResponse, path: string) {
  // Strips both ends in one go: "call-X.wav" leaves "X" for parseCallId.
  const place = parseCallId(path.replace(/^call-|\.wav$/g, ''))
  const call = place && company.calls.find(place.day, place.place)
  // A call of zero seconds has no recording, so it gets the same 404 as an unknown one.
  if (!call?.seconds) return response.writeHead(404).end()
  sendPart(request, response, makeSound(call.seconds, call.place))
}

/** The company's own sounds are under "domain/"; the standard ones are made from their names. */
function sendGreeting({ company }: Exchange, request: IncomingMessage, response: ServerResponse, path: string) {
  const sound = company.sounds.find(({ storageName }) => path === `domain/${storageName}`)
  if (!sound && !STANDARD_RECORDING.test(path)) return response.writeHead(404).end()
  // A sound without an upload is made up. The length runs from 4 to 11 seconds: a seed of 13 gives
  // 4 + 13 % 8 = 9. Both numbers come from the path, so requests for different parts fit together.
  if (!sound?.upload) return sendPart(request, response, makeSound(4 + (seedOf(path) % 8), seedOf(path)))
  const { type, data } = sound.upload
  sendPart(request, response, { type, size: data.length, read: (start, end) => [data.subarray(start, end)] })
}

/** What every exchange can play: greetings of routes and menus, messages of departments. The app's gallery plays numbers. */
const STANDARD_RECORDING =
  /^(media\/(greeting_(std|ivr|offtime|voicemail|duty)|queue_(notavailable|callback|stay_here))\.wav|\d+)$/

const makeSound = (seconds: number, seed: number): Content => ({
  type: 'audio/wav',
  size: soundSize(seconds),
  // Runs once for each request and makes just the bytes between start and end.
  read: (start, end) => readSound(seconds, seed, start, end),
})

/** Logos of integrations, and pictures of the news. */
function sendImage({ company }: Exchange, _request: IncomingMessage, response: ServerResponse, path: string) {
  // The name matches lazily, so that "_dark" falls into its own group: "abc_dark.png" gives "abc"
  // and dark. A greedy match would swallow the suffix. A path that doesn't fit leaves the name
  // blank and gets a landscape.
  const [, name = '', dark] = path.match(/^(\w+?)(_dark)?\.png$/) ?? []
  const isLogo = company.crms.some(({ key }) => key === name)
  response.setHeader('Content-Type', 'image/png')
  response.end(isLogo ? drawLogo(name, !!dark) : drawLandscape(seedOf(name)))
}

function sendNews(_exchange: Exchange, _request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Content-Type', 'text/html; charset=utf-8')
  response.end('<title>Новости</title><h1>Здесь оператор рассказал бы больше</h1>')
}

/** Draws only for requests that carry the right signature. */
async function sendSharePicture(_exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  const { partner, domain, slide, key } = (await readForm(request)).texts
  // The order of the parts counts: salt, domain, partner, slide. The client has to join them in
  // the same way.
  const signature = createHash('md5').update(`${SHARE_SALT}${domain}${partner}${slide}`).digest('hex')
  // The refusal goes out with status 200 as well; clients tell it by the status field in the body.
  if (key !== signature) return sendJson(response, { status: 'error' })
  const image = drawPortrait(seedOf(slide ?? ''), 400).toString('base64')
  sendJson(response, { status: 'ok', image: `data:image/png;base64,${image}` })
}

/** `npm start` gives the app the same one. */
const SHARE_SALT = 'demo-share'

/**
 * The first two bytes of the hash as a number from 0 to 65535, the same for the same name on each
 * run.
 */
const seedOf = (name: string) => createHash('sha1').update(name).digest().readUInt16BE()
