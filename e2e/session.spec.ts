import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'

/** Logins of the people whose app is connected and signed in at this moment. */
function whoIsThere({ sessions }: Exchange) {
  return [...sessions.values()].filter(({ connected }) => connected).map(({ login }) => login)
}

test('signs in, and is signed in again after a restart', async ({ signedIn, exchange }) => {
  await expect(signedIn.getByTestId('auth_input_login')).toHaveCount(0)
  exchange.forgetSessions()
  await signedIn.reload()
  await expect.poll(() => whoIsThere(exchange)).toEqual(['admin'])
  await expect(signedIn.getByTestId('auth_input_login')).toHaveCount(0)
})

test('comes back by itself after a lost socket and after a lost session', async ({ signedIn, exchange }) => {
  await expect(signedIn.getByTestId('auth_input_login')).toHaveCount(0)
  exchange.dropSockets()
  await expect.poll(() => whoIsThere(exchange)).toEqual(['admin'])
  exchange.forgetSessions()
  await expect.poll(() => whoIsThere(exchange)).toEqual(['admin'])
})
