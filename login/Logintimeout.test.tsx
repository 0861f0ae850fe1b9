import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { setLoginTimeout } from '@/core/store/loginActions'
import { store } from '@/core/store/store'
import { Logintimeout } from './Logintimeout'

jest.setTimeout(20_000) // the first drawing translates half of the app

test('counts down, then opens the way to the sign-in', async () => {
  jest.useFakeTimers()
  store.dispatch(setLoginTimeout(Date.now() + 90_000))
  await render(
    <Provider store={store}>
      <Logintimeout />
    </Provider>,
  )
  expect(screen.getByText('01 : 30')).toBeTruthy()
  await act(() => jest.advanceTimersByTime(60_000))
  expect(screen.getByText('00 : 30')).toBeTruthy()

  const before = store.getState().login.updateLogin
  await act(() => jest.advanceTimersByTime(31_000))
  expect(store.getState().login).toMatchObject({ logintimeout: null })
  expect(store.getState().login.updateLogin).not.toBe(before)
})
