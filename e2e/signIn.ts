import type { Page } from '@playwright/test'
import { PASSWORD } from '../demo-pbx/company/people'
import type { Exchange } from '../demo-pbx/exchange'

export async function signIn(app: Page, exchange: Exchange, login: string, password = PASSWORD) {
  await app.getByTestId('auth_input_login').fill(`${login}@${exchange.domain}`)
  await app.getByTestId('login_password').fill(password)
  await app.getByTestId('LoginForm EnterButton').click()
}
