import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { clearData } from './ImageHelper'
import { RoundImage } from './RoundImage'

const anna = 'https://pbx.example/avatar/anna/'
const boris = 'https://pbx.example/avatar/boris/'

const shownPicture = () => screen.UNSAFE_queryByType(Image)?.props.source

const shownLetter = () => screen.UNSAFE_queryByProps({ size: 36 })?.props.name

/** Until the exchange has answered. */
const wait = () => act(async () => jest.advanceTimersByTime(50))

afterEach(() => jest.useRealTimers())

beforeEach(() => {
  jest.useFakeTimers()
  clearData()
  const headers = new Headers({ etag: '"1"' })
  global.fetch = jest.fn(async src => ({ status: src === anna ? 200 : 404, headers })) as unknown as typeof fetch
})

test('shows what the exchange has, the letter when that fails, and starts anew for another employee', async () => {
  const onLoad = jest.fn()
  render(<RoundImage src={anna} onLoad={onLoad} />)
  expect(shownPicture()).toBeUndefined()
  await wait()
  expect(shownPicture()).toBe(`${anna}?etag=1`)
  expect(onLoad.mock.calls).toEqual([[false], [true]])

  fireEvent(screen.UNSAFE_getByType(Image), 'error')
  expect(shownPicture()).toBeUndefined()

  screen.rerender(<RoundImage src="blob:http://localhost/1" />)
  expect(shownPicture()).toBe('blob:http://localhost/1')

  screen.rerender(<RoundImage src={boris} />)
  expect(shownPicture()).toBeUndefined()
  await wait()
  expect(shownPicture()).toBeUndefined()
})

test('the letter stays until the picture is there, also in a row that is used again', () => {
  render(<RoundImage src="blob:http://localhost/1" name="Anna" />)
  expect(shownLetter()).toBe('avatar_small_a')
  fireEvent(screen.UNSAFE_getByType(Image), 'display')
  expect(shownLetter()).toBeUndefined()

  screen.rerender(<RoundImage src="blob:http://localhost/2" name="Boris" />)
  expect(shownLetter()).toBe('avatar_small_b')
})

test('all avatars in view can be asked for again', async () => {
  render(<RoundImage src={anna} />)
  await wait()
  const headers = new Headers({ etag: '"2"' })
  global.fetch = jest.fn(async () => ({ status: 200, headers })) as unknown as typeof fetch

  await act(async () => clearData())
  await wait()
  expect(shownPicture()).toBe(`${anna}?etag=2`)
})
