/*
 * Takes uploaded avatars and sounds into the company's data. Both handlers go the same way: read
 * the form, note the request in control, let a planned fault step in, check the token, then the
 * content, and only then change the company. A refused upload therefore leaves pictures and sounds
 * as they were, yet its note is there to be looked up.
 */
import { randomBytes } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { describeSound } from './company/media'
import { takeUploadToken } from './company/tokens'
import type { Exchange } from './exchange'
import { readForm } from './readForm'
import { sendJson } from './sendJson'

/** Changes or removes the picture of the person whose token it is. */
export async function takeAvatar(exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  // A "+" stands for itself: nobody has escaped the address.
  const [, account = '', token = ''] = request.url?.match(/\?account=([^&]*)&token=([^&]*)$/) ?? []
  // DELETE carries no form, so none is read; the undefined picture is what later clears the
  // person's own.
  const isRemoval = request.method === 'DELETE'
  const picture = isRemoval ? undefined : (await readForm(request)).files.image
  exchange.control.note({ '': 'uploadavatar', method: request.method, type: picture?.type })
  if (await goesWrong(exchange, 'uploadavatar', response)) return
  // Only the part before "@" is the login: "anna@pbx" finds "anna". The token is checked against
  // the whole account.
  const login = decodeURIComponent(account).split('@')[0]
  const person = exchange.company.people.find(one => one.login === login)
  // The token is looked at first, so takeUploadToken runs even when the person is unknown. Both
  // cases get the same answer.
  if (!takeUploadToken(token, decodeURIComponent(account)) || !person) return refuse(response, 403, 'WRONG_TOKEN')
  if (!isRemoval && !(picture && isPicture(picture.data))) return refuse(response, 415, 'WRONG_TYPE')
  person.picture = picture
  sendJson(response, { response: true })
}

/**
 * 10 MiB, or 10485760 bytes; a file of exactly this size still passes.
 */
const MOST_BYTES = 10 * 2 ** 20

export async function takeSound(exchange: Exchange, request: IncomingMessage, response: ServerResponse) {
  const { company, control } = exchange
  const { texts, files } = await readForm(request)
  control.note({ '': 'uploadmedia', name: files.file?.name, type: files.file?.type, size: files.file?.data.length })
  // A true result means that the fault has settled the response, or leaves it open on purpose, so
  // nothing more may be written.
  if (await goesWrong(exchange, 'uploadmedia', response)) return
  if (!takeUploadToken(texts.token ?? '', texts.account ?? '')) return refuse(response, 403, 'WRONG_TOKEN')
  const { file } = files
  const name = decodeURIComponent(file?.name ?? '')
  // "tone.v2.mp3" gives "mp3"; a name without a dot comes out whole.
  const extension = name.slice(name.lastIndexOf('.') + 1)
  if (texts.type !== 'messages' || !file || !isSound(extension, file.data)) return refuse(response, 415, 'WRONG_TYPE')
  if (file.data.length > MOST_BYTES) return refuse(response, 413, 'TOO_LARGE')
  // Counts before adding, so the list can reach mostSounds but not pass it by an upload.
  if (company.sounds.length >= company.mostSounds) return refuse(response, 409, 'LIMIT')
  // The storage name is random, so two uploads called alike stay apart. Its extension is one of
  // the four that isSound accepts, and sendGreeting later finds the sound by this name.
  const sound = { name, storageName: `${randomBytes(8).toString('hex')}.${extension}`, upload: file }
  company.sounds.push(sound)
  sendJson(response, { files: [describeSound(sound)] })
}

function refuse(response: ServerResponse, status: number, error: string) {
  response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify({ error }))
}

/** Uploads can be made to fail like commands, by their path. A lost connection only loses the answer. */
async function goesWrong({ control }: Exchange, name: string, response: ServerResponse) {
  const fault = control.takeFault(name)
  // The delay comes first and also holds back an upload that then succeeds.
  if (fault.delayMs) await wait(fault.delayMs)
  if (fault.dropSocket) response.destroy()
  else if ('reply' in fault) sendJson(response, fault.reply)
  else if (fault.frame !== undefined) response.end(fault.frame)
  // A dropped connection alone gives a false result, so the upload is still carried out. With
  // silent set and nothing else, the response stays open without an answer.
  return fault.silent || 'reply' in fault || fault.frame !== undefined
}

function isPicture(data: Buffer) {
  // JPEG files begin with FF D8; PNG files have these three letters after their first byte.
  return data.subarray(0, 2).equals(Buffer.from([0xff, 0xd8])) || data.subarray(1, 4).toString() === 'PNG'
}

/** A file must be what its name says: phones that can't play it would stay silent. */
function isSound(extension: string, data: Buffer) {
  // In latin1 one byte is one character, so the length of the text is also the number of bytes to
  // compare.
  const begins = (text: string, at = 0) => data.subarray(at, at + text.length).toString('latin1') === text
  if (extension === 'wav') return begins('RIFF') && begins('WAVE', 8)
  // An MP3 starts with an ID3 tag or directly with a frame, whose first eleven bits are all set:
  // FF, then at least E0.
  if (extension === 'mp3') return begins('ID3') || (data[0] === 0xff && (data[1] ?? 0) >= 0xe0)
  if (extension === 'ogg') return begins('OggS')
  return extension === 'm4a' && begins('ftyp', 4)
}
