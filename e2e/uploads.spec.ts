/*
 * Sends sounds and pictures to the demo exchange over HTTP and checks what it stores, serves and
 * refuses. Sounds go through send, with the token as a field of the form, while pictures carry
 * theirs in the address.
 */
import { makeUploadToken } from '../demo-pbx/company/tokens'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'

// What the exchange does with files needs no page; it is tried here because only Node sends real forms.

const wav = Buffer.concat([Buffer.from('RIFF\0\0\0\0WAVE'), Buffer.alloc(100, 7)])

/**
 * Without a token given, a new one is made for the first person of the company.
 */
function send({ company, domain }: Exchange, name: string, data: Buffer, token?: string) {
  const [admin] = company.people
  const form = new FormData()
  form.append('account', `admin@${domain}`)
  form.append('token', token ?? (admin ? makeUploadToken(admin) : ''))
  form.append('type', 'messages')
  // The name is encoded for the way, since it may hold quotes and Cyrillic letters. The answer has
  // to give it back decoded.
  form.append('file', new File([new Uint8Array(data)], encodeURIComponent(name), { type: 'audio/x-wav' }))
  return fetch(`http://${domain}/uploadmedia`, { method: 'POST', body: form })
}

test('an uploaded sound is in the catalogue and is served as it came', async ({ exchange }) => {
  const { files } = await (await send(exchange, '09:05 "Привет".wav', wav)).json()
  expect(files).toEqual([{ fileName: '09:05 "Привет".wav', storageFileName: expect.stringMatching(/\.wav$/) }])
  const address = `http://${exchange.domain}/sys/getfile/domain/${files[0].storageFileName}`
  // Both ends of a range count, so 8-11 is four bytes: "RIFF" takes 0 to 3, four zeros follow, and
  // "WAVE" begins at 8.
  const part = await fetch(address, { headers: { Range: 'bytes=8-11' } })
  expect([part.status, part.headers.get('Content-Type'), await part.text()]).toEqual([206, 'audio/x-wav', 'WAVE'])
})

/**
 * Each row has one thing wrong. The long file is 10,485,760 bytes plus the 112 of wav, so just
 * over the limit.
 */
const refused: [what: string, status: number, name: string, data: Buffer, token?: string][] = [
  ['a file that is not what its name says', 415, 'greeting.mp3', wav],
  ['a file over 10 MB', 413, 'long.wav', Buffer.concat([wav, Buffer.alloc(10 * 2 ** 20)])],
  ['a token that the exchange never gave', 403, 'greeting.wav', wav, 'guessed'],
]
for (const [what, status, ...upload] of refused) {
  test(`${what} is refused`, async ({ exchange }) => {
    // Counted first, to show that a refused file leaves nothing behind.
    const kept = exchange.company.sounds.length
    expect((await send(exchange, ...upload)).status).toBe(status)
    expect(exchange.company.sounds).toHaveLength(kept)
  })
}

test('a picture is changed and removed by its owner, once for each token', async ({ exchange }) => {
  const { domain, company } = exchange
  const [, head] = company.people
  if (!head) throw new Error('nobody is there')
  const address = (token: string) => `http://${domain}/uploadavatar?account=head@${domain}&token=${token}`
  const picture = Buffer.from([0xff, 0xd8, 0xff, 1, 2, 3])
  const form = new FormData()
  form.append('name', 'image')
  form.append('image', new File([new Uint8Array(picture)], 'avatar.jpg', { type: 'image/jpeg' }))
  const token = makeUploadToken(head)
  expect((await fetch(address(token), { method: 'POST', body: form })).status).toBe(200)
  const served = await fetch(`http://${domain}/avatar/head/`)
  expect(Buffer.from(await served.arrayBuffer()).equals(picture)).toBe(true)

  // The upload has used up this token, so deleting with it is refused, and the same request with a
  // new one works.
  expect((await fetch(address(token), { method: 'DELETE' })).status).toBe(403)
  expect((await fetch(address(makeUploadToken(head)), { method: 'DELETE' })).status).toBe(200)
  expect((await fetch(`http://${domain}/avatar/head/`)).status).toBe(404)
})
