import type { Page } from '@playwright/test'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, signIn, test } from './journey'
import { find, open } from './steps'

test.use({ locale: 'en-US', permissions: ['clipboard-read', 'clipboard-write'] })

const personOf = ({ company }: Exchange, login: string) => {
  const person = company.people.find(one => one.login === login)
  if (!person) throw new Error(`No ${login}`)
  return person
}

async function openCard(app: Page, login: string) {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, `account_${login}`, 'edit_account')
}

test('an employee is changed in one field, and nothing else of him', async ({ signedIn: app, exchange }) => {
  const head = personOf(exchange, 'head')
  const before = structuredClone(head)
  await openCard(app, 'head')
  await open(app, 'edit_account', 'save_employee')
  await expect(find(app, 'save_employee')).toBeDisabled()
  await find(app, 'employee_name').fill('Martin  Keller-Braun')
  await find(app, 'save_employee').click()

  await expect(find(app, 'employee').getByText('Martin Keller-Braun')).toBeVisible()
  expect(head).toEqual({ ...before, name: 'Martin  Keller-Braun' })
  await find(app, 'back').click()
  await expect(find(app, 'account_head')).toContainText('Martin Keller-Braun')
})

test('a new employee: each refusal shows at its field, his way in is copied, he is in the list', async ({
  signedIn: app,
  exchange,
}) => {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, 'add_account', 'save_employee')
  await find(app, 'employee_name').fill('Жанна Ёлкина')
  await expect(find(app, 'employee_login')).toHaveValue('zhanna_jolkina')
  await find(app, 'employee_login').fill('head')
  await find(app, 'employee_name').fill('Жанна Елкина')
  await expect(find(app, 'employee_login')).toHaveValue('head')
  const free = await find(app, 'employee_ext').inputValue()
  await find(app, 'employee_ext').fill(personOf(exchange, 'user').extension)
  await find(app, 'create_password').click()
  await expect(find(app, 'employee_pass')).not.toHaveValue('')
  const password = await find(app, 'employee_pass').inputValue()
  await find(app, 'save_employee').click()
  await expect(app.getByText('An employee with the specified login already exists')).toBeVisible()
  await expect(app.getByText('Internal number is busy')).toBeVisible()
  await expect(find(app, 'save_employee')).toBeDisabled()

  await find(app, 'employee_login').fill('123')
  await find(app, 'employee_ext').fill(free)
  await find(app, 'save_employee').click()
  await expect(app.getByText('Employee added, login and password copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toBe(`u123@${exchange.domain}\n${password}`)
  expect(personOf(exchange, 'u123')).toMatchObject({ name: 'Жанна Елкина', extension: free, password, role: 'u' })
  await expect(app.getByText('Employee added, login and password copied')).toBeHidden()
  await find(app, 'search').fill('елкина')
  await find(app, 'search').press('Enter')
  await expect(find(app, 'account_u123')).toBeVisible()
})

test('an employee whom the company needs stays; another one is deleted after a question', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  await openCard(app, 'user4')
  exchange.control.add({ command: 'candelete', times: 1, reply: { response: { error: 'vm' } } })
  await open(app, 'delete_account', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(app.getByText("You can't delete")).toBeVisible()
  await app.getByRole('button', { name: 'OK' }).click()

  await open(app, 'delete_account', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(app.getByText('Employee is deleted')).toBeVisible()
  expect(company.people.some(({ login }) => login === 'user4')).toBe(false)
  await expect(app.getByText('Employee is deleted')).toBeHidden()
  await expect(app.getByTestId('account_user4')).toHaveCount(0)
})

test('an employee whom somebody else has deleted can no longer be changed', async ({ signedIn: app, exchange }) => {
  const { company } = exchange
  await openCard(app, 'user5')
  await open(app, 'edit_account', 'save_employee')
  company.people = company.people.filter(({ login }) => login !== 'user5')
  await find(app, 'employee_post').fill('Nobody')
  await find(app, 'save_employee').click()
  await expect(app.getByText('The employee has been deleted')).toBeVisible()
  await app.getByRole('button', { name: 'Close' }).last().click()
  await expect(find(app, 'accounts')).toBeVisible()
  await expect(app.getByTestId('account_user5')).toHaveCount(0)
})

for (const ends of ['nothing', 'session', 'session without answer'] as const) {
  test(`with a new own password the user stays signed in, also after a restart: the exchange ends ${ends}`, async ({
    signedIn: app,
    exchange,
  }) => {
    exchange.company.newPasswordEnds = ends
    await app.getByTestId('tab_settings').click()
    await open(app, 'settings_profileAccount', 'edit_profile')
    await open(app, 'edit_profile', 'save_profile')
    await find(app, 'employee_pass').fill('entirely-new')
    await find(app, 'save_profile').click()
    await expect(find(app, 'edit_profile')).toBeVisible({ timeout: 15_000 })
    expect(personOf(exchange, 'admin').password).toBe('entirely-new')

    await app.reload()
    await app.getByTestId('tab_settings').click()
    await open(app, 'settings_profileAccount', 'edit_profile')
    await expect(find(app, 'profile')).toContainText('Анна Ковалёва')
  })
}

test('a user changes himself: what only others may change stays, a new picture is seen, forwarding needs a mobile', async ({
  app,
  exchange,
}) => {
  const user = personOf(exchange, 'user')
  user.forwarding = { state: false }
  await signIn(app, exchange, 'user')
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_profileAccount', 'edit_profile')
  await open(app, 'edit_profile', 'save_profile')
  await find(app, 'employee_phone').fill('')
  await find(app, 'forwarding').click()
  await expect(app.getByText('Enter your number')).toBeVisible()
  await find(app, 'employee_phone').fill('+7 912 345-67-89')

  await find(app, 'edit_photo').click()
  const chooser = app.waitForEvent('filechooser')
  await app.getByText('Download from gallery').click()
  const picture = await app.screenshot()
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture })
  await expect(app.getByText('Download from gallery')).toBeHidden()
  await find(app, 'save_profile').click()
  await expect(find(app, 'edit_profile')).toBeVisible()
  expect(user).toMatchObject({
    mobile: '79123456789',
    role: 'u',
    position: 'Менеджер',
    picture: { type: 'image/jpeg' },
  })
  await expect(find(app, 'profile').locator('img')).toHaveAttribute('src', /avatar\/user\/\?etag=/)
})

test('a department head changes mobile and forwarding, and nothing else', async ({ app, exchange }) => {
  await signIn(app, exchange, 'head')
  await openCard(app, 'user')
  await expect(app.getByTestId('delete_account')).toHaveCount(0)
  await open(app, 'edit_account', 'save_employee')
  for (const field of ['name', 'pass', 'post', 'ext', 'email']) {
    await expect(find(app, `employee_${field}`)).toBeDisabled()
  }
  await expect(app.getByTestId('create_password')).toHaveCount(0)
  await find(app, 'employee_phone').fill('+7 912 000-00-01')
  await find(app, 'save_employee').click()
  await expect(find(app, 'edit_account')).toBeVisible()
  expect(personOf(exchange, 'user')).toMatchObject({ mobile: '79120000001', position: 'Менеджер', role: 'u' })
})

test('the limit of the company is told before a form is filled in', async ({ signedIn: app, exchange }) => {
  exchange.company.plan.employees = exchange.company.people.length
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await open(app, 'add_account', 'popup_cancel')
  await expect(app.getByText('You have created the maximum number of employees.')).toBeVisible()
})
