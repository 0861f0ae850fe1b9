import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { SceneIdContext } from '@/core/router/scene'
import { BlackBox } from './BlackBox'

/** Longer than a notice is shown. */
const SCHEDULE_MS = 3_000

const jump = jest.fn()
const closeAction = jest.fn()
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  connectFakeNavigator({ jump, close: () => screen.unmount() })
})

const show = (currentScene?: 'history') =>
  render(
    <SceneIdContext value="notice-1">
      <BlackBox text="Saved" closeAction={closeAction} currentScene={currentScene} />
    </SceneIdContext>,
  )

test('goes by itself, and then says so once', () => {
  show()
  wait(1_000)
  expect(closeAction).not.toHaveBeenCalled()
  wait(SCHEDULE_MS)
  expect(closeAction).toHaveBeenCalledTimes(1)
})

test('leads to another scene at its end, but not after it was tapped away', () => {
  show('history')
  wait(SCHEDULE_MS)
  expect(jump.mock.calls).toEqual([['history', {}]])
  expect(closeAction).not.toHaveBeenCalled()

  show('history')
  wait(100)
  fireEvent(screen.getByText('Saved'), 'responderRelease', { preventDefault() {} })
  wait(SCHEDULE_MS)
  expect(jump).toHaveBeenCalledTimes(1)
  expect(closeAction).toHaveBeenCalledTimes(1)
})
