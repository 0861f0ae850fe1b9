import { clearData, lookUpPicture, rememberedPicture } from './ImageHelper'

const SRC = 'https://pbx.example/avatar/anna/'

const reply = (status: number, headers: Record<string, string> = {}) =>
  ({ status, headers: new Headers(headers) }) as Response

const exchange = jest.fn<Promise<Response>, [string, { signal: AbortSignal }]>()

/** Answers never; ends only when it is given up. */
const silence = (_src: string, { signal }: { signal: AbortSignal }) =>
  new Promise<Response>((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))))

const wait = () => jest.advanceTimersByTime(50)

function ask(src: string) {
  const answer = new Promise(resolve => lookUpPicture(src, resolve))
  wait()
  return answer
}

beforeEach(() => {
  jest.useFakeTimers()
  clearData()
  exchange.mockReset()
  global.fetch = exchange as unknown as typeof fetch
})

test.each([
  ['a picture', reply(200, { etag: '"a1"', 'content-type': 'image/jpeg' }), `${SRC}?etag=a1.jpg`],
  ['a weak ETag', reply(200, { etag: 'W/"a1"' }), `${SRC}?etag=W%2Fa1`],
  ['no ETag', reply(200), null],
  ['no picture', reply(404, { etag: '"page"' }), null],
  ['a broken exchange', reply(502), undefined],
])('tells %s', async (_case, answer, expected) => {
  exchange.mockResolvedValue(answer)
  expect(await ask(SRC)).toBe(expected)
  expect(rememberedPicture(SRC)).toBe(expected)
})

test('a missing picture is asked for again after a while', async () => {
  exchange.mockResolvedValue(reply(404))
  await ask(SRC)
  jest.advanceTimersByTime(10 * 60_000)
  expect(rememberedPicture(SRC)).toBeUndefined()
})

test('asks about four avatars at a time and never about one that has left the screen', async () => {
  exchange.mockImplementation(silence)
  const asked = () => exchange.mock.calls.map(([src]) => src)

  const giveUp = ['a', 'b', 'c', 'd', 'e', 'f'].map(src => lookUpPicture(src, jest.fn()))
  wait()
  expect(asked()).toEqual(['a', 'b', 'c', 'd'])

  giveUp[4]?.()
  giveUp[0]?.()
  await jest.advanceTimersByTimeAsync(0)
  expect(asked()).toEqual(['a', 'b', 'c', 'd', 'f'])

  // A silent exchange must not keep the others waiting for ever.
  const last = ask('g')
  exchange.mockResolvedValue(reply(404))
  await jest.advanceTimersByTimeAsync(25_000)
  expect(await last).toBeNull()
})
