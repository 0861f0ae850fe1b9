import { requestTimeout } from '@/core/config/constants'

/** Where to load a picture from; null when the exchange has none. */
export type PictureAddress = string | null

const MOST_LOOK_UPS_AT_ONCE = 4
const PAINTED_AFTER_MS = 50
const MISSING_REMEMBERED_MS = 5 * 60_000

const EXTENSIONS: Record<string, string> = {
  'image/png': '.png',
  'image/gif': '.gif',
  'image/jpeg': '.jpg',
  'image/bmp': '.bmp',
}

const answers = new Map<string, { picture: PictureAddress; goodUntil: number }>()

const waiting = new Set<() => void>()
let running = 0

/** What the exchange said about this avatar before; undefined when it has to be asked. */
export function rememberedPicture(src: string): PictureAddress | undefined {
  const answer = answers.get(src)
  return answer && Date.now() < answer.goodUntil ? answer.picture : undefined
}

const avatars = new Set<() => void>()
let round = 0

/** Forgets every answer: all avatars ask again, those in view at once. */
export function clearData() {
  answers.clear()
  round++
  avatars.forEach(tell => tell())
}

/** Changes with each `clearData`. */
export const pictureRound = () => round

/** Tells of each `clearData`; the result ends it. */
export function watchPictures(tell: () => void) {
  avatars.add(tell)
  return () => void avatars.delete(tell)
}

/**
 * Asks the exchange which picture an avatar has now. Answers undefined when it couldn't be asked.
 * Returns how to give up, for an avatar that has left the screen.
 */
export function lookUpPicture(src: string, onAnswer: (picture: PictureAddress | undefined) => void): () => void {
  let request: AbortController | undefined
  let wanted = true
  const start = async () => {
    request = new AbortController()
    const guard = setTimeout(() => request?.abort(), requestTimeout)
    const picture = await askExchange(src, request.signal).catch(() => undefined)
    clearTimeout(guard)
    request = undefined
    running--
    startNext()
    if (wanted) onAnswer(picture)
  }

  waiting.add(start)
  startSoon()
  return () => {
    wanted = false
    waiting.delete(start)
    request?.abort()
  }
}

let isAboutToStart = false

/** Asking takes time that a list needs to be painted, and many rows have left the screen by then. */
function startSoon() {
  if (isAboutToStart) return
  isAboutToStart = true
  setTimeout(() => {
    isAboutToStart = false
    startNext()
  }, PAINTED_AFTER_MS)
}

function startNext() {
  for (const start of waiting) {
    if (running === MOST_LOOK_UPS_AT_ONCE) return
    running++
    waiting.delete(start)
    start()
  }
}

async function askExchange(src: string, signal: AbortSignal): Promise<PictureAddress> {
  const reply = await fetch(src, { method: 'HEAD', signal })
  if (reply.status >= 500) throw new Error(`No answer about a picture: ${reply.status}`)

  const etag = reply.status === 200 ? reply.headers.get('etag')?.replaceAll('"', '') : undefined
  const type = reply.headers.get('content-type')?.replace(/;$/, '') ?? ''
  // The ETag makes a changed picture a new address, so that the disk cache never shows the old one.
  const picture = etag ? `${src}?etag=${encodeURIComponent(etag)}${EXTENSIONS[type] ?? ''}` : null

  answers.set(src, { picture, goodUntil: picture ? Infinity : Date.now() + MISSING_REMEMBERED_MS })
  return picture
}
