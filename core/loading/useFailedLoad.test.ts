/*
 * Checks when `useFailedLoad` opens its popup for a page that already shows data. The test
 * rerenders the hook with one failure after another and counts the fake navigator's scenes after
 * each step of 500 ms, half of the delay in `offerRetry`.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { Failure } from '@/core/exchange/types'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { store } from '@/core/store/store'
import { withStore } from './testing/fakeSession'
import { useFailedLoad } from './useFailedLoad'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * A new object each time matters: the hook tells failures apart by identity, not by content.
 */
const fail = (): Failure => ({ ok: false, reason: 'refused' })

test('a failure is told once, by the page that it belongs to, and not over newer data', async () => {
  const navigator = connectFakeNavigator({ currentScene: 'settings' })
  // Without a scene in the store the page never counts as in front, and the zeros below would
  // prove nothing.
  store.dispatch({ type: 'SCENE', scene: 'settings' })
  const earlier = fail()
  const page = renderHook(
    ({ failure }: { failure?: Failure }) => useFailedLoad({ data: {}, failure, reload() {} }, {}),
    { wrapper: withStore, initialProps: { failure: earlier } },
  )
  const countAlerts = async (failure?: Failure) => {
    page.rerender({ failure })
    await act(() => jest.advanceTimersByTimeAsync(500))
    return navigator.scenes.length
  }
  expect([await countAlerts(earlier), await countAlerts(earlier), await countAlerts(earlier)]).toEqual([0, 0, 0])
  // The failure is gone at 500 ms, so when the delay ends at 1,000 ms it no longer stands and no
  // popup opens.
  expect([await countAlerts(fail()), await countAlerts(), await countAlerts()]).toEqual([0, 0, 0])
  const failure = fail()
  // The same failure stays: nothing at 500 ms, one popup at 1,000 ms, and no second one at 1,500
  // ms.
  expect([await countAlerts(failure), await countAlerts(failure), await countAlerts(failure)]).toEqual([0, 1, 1])
})
