/*
 * Plays a story of three slides on a fake clock and checks when slides turn, wait and close. Slide
 * numbers are read from the calls of a mock, closings from the list of sent events; both outlive a
 * test and are emptied before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { sentEvents } from '@/core/analytics/sentEvents'
import { withStore } from '@/core/loading/testing/fakeSession'
import { StoryPlayer } from './StoryPlayer'

const WIDTH = 750 // of the window that tests are drawn in
const [left, middle, right] = [WIDTH / 4, WIDTH / 2, (WIDTH * 3) / 4]

const onSlideOpen = jest.fn()
const onSlideClose = jest.fn()

beforeEach(() => {
  // The clock must be faked before the player is rendered, or its timers would be real ones.
  jest.useFakeTimers()
  jest.clearAllMocks()
  // Emptied in place, since the app's code fills this same array.
  sentEvents.length = 0
  const slides = ['one', 'two', 'three'].map(text => <Text key={text}>{text}</Text>)
  const events = { closeTabEventText: 'by cross', closeAutoEventText: 'by time' }
  render(<StoryPlayer content={slides} onSlideOpen={onSlideOpen} onSlideClose={onSlideClose} {...events} />, {
    wrapper: withStore,
  })
})
afterEach(() => jest.useRealTimers())

/** In small steps: React draws after each of them. */
async function wait(seconds: number) {
  for (let step = 0; step < seconds * 10; step++) await act(() => jest.advanceTimersByTimeAsync(100))
}

/**
 * The side is told on touching down only, so the release carries no place. A longer time makes a
 * hold out of a tap.
 */
async function touch(locationX: number, seconds = 0.1) {
  const layer = screen.getByTestId('story_touch')
  fireEvent(layer, 'responderGrant', { nativeEvent: { locationX } })
  await wait(seconds)
  fireEvent(layer, 'responderRelease')
}

/**
 * The whole history of opened slides, counted from 1, not just the current one.
 */
const shown = () => onSlideOpen.mock.calls.map(([slide]: number[]) => slide)
const closings = () =>
  sentEvents.filter(({ to, name }) => to === 'usage' && name.startsWith('by ')).map(({ name }) => name)

test('goes on every six seconds, and closes after the last slide', async () => {
  await wait(5.9)
  expect(shown()).toEqual([1])
  // 17.9 seconds have passed, just short of three times six; the next 0.2 go beyond it.
  await wait(12)
  expect(shown()).toEqual([1, 2, 3])
  expect(onSlideClose).not.toHaveBeenCalled()
  await wait(0.2)
  expect(onSlideClose).toHaveBeenCalledTimes(1)
  expect(closings()).toEqual(['by time'])
})

test('touches at the sides turn the slides; each has its whole time', async () => {
  await touch(left)
  await touch(middle)
  expect(shown()).toEqual([1])
  await touch(right)
  await wait(4)
  await touch(left)
  expect(shown()).toEqual([1, 2, 1])
  // Slide 1 was left early and opened again. Had it kept its old time, it would have turned by
  // itself within these 5.8 seconds.
  await wait(5.8)
  await touch(right)
  await touch(right)
  expect(shown()).toEqual([1, 2, 1, 2, 3])
  await touch(right)
  expect(onSlideClose).toHaveBeenCalledTimes(1)
  // Leaving by a touch on the last slide closes the story, but sends neither of the two closing
  // events.
  expect(closings()).toEqual([])
})

test('a held slide waits, and then has the rest of its time', async () => {
  await wait(4)
  // Though at the right side, a touch this long doesn't turn the slide when it ends.
  await touch(right, 60)
  expect(shown()).toEqual([1])
  // 4 and 1.6 make 5.6 seconds without the hold; the last 0.4 complete the six.
  await wait(1.6)
  expect(shown()).toEqual([1])
  await wait(0.4)
  expect(shown()).toEqual([1, 2])
})

test('the cross closes once, however often it is pressed', async () => {
  fireEvent.press(screen.getByTestId('story_close'))
  fireEvent.press(screen.getByTestId('story_close'))
  await wait(1)
  expect(onSlideClose).toHaveBeenCalledTimes(1)
})
