/*
 * Checks that startGuard counts only time in front, by catching the listener it hands to appState
 * and reporting activity changes by hand.
 */
import { appState, type AppActivity } from '@/platform/appState'
import { startGuard } from './guard'

test('time in the background does not count', () => {
  jest.useFakeTimers()
  let tell: ((state: AppActivity) => void) | undefined
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    tell = listener
    return () => (tell = undefined)
  })
  const onExpire = jest.fn()
  startGuard(onExpire, 10_000)

  jest.advanceTimersByTime(9_000)
  tell?.('background')
  jest.advanceTimersByTime(60_000)
  tell?.('inactive')
  tell?.('active')
  // 9,000 ms ran before the pause, so 1,000 are left.
  jest.advanceTimersByTime(999)
  expect(onExpire).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(onExpire).toHaveBeenCalledTimes(1)
  expect(tell).toBeUndefined()
})
