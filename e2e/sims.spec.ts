import type { Page } from '@playwright/test'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'
import { giveUpWaiting, loseAnswer } from './loseAnswer'
import { readEvents } from './readEvents'
import { find, open } from './steps'
import { walk } from './tap'

test.use({ partner: 'duskvane', locale: 'en-US' })

/** Cards of each kind, by their owners. */
const cardOf = ({ company }: Exchange, fits: (owner: unknown) => boolean) => {
  const card = company.sims.find(({ owner }) => fits(owner))
  if (!card) throw new Error('No such card')
  return card
}

/** Chooses the first of those who could get a card that is switched off, and answers who it is. */
async function pickSomebody(app: Page, card: string) {
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_simCards', 'sims')
  await open(app, `sim_${card}`, 'sim_on')
  await open(app, 'sim_on', 'sim_employee')
  await open(app, 'sim_employee', 'candidates')
  const first = find(app, 'candidates').getByRole('radio').first()
  const login = (await first.getAttribute('data-testid'))?.replace('account_', '') ?? ''
  await first.click()
  return login
}

test('a card is switched on for somebody, given to the company, and switched off', async ({
  signedIn: app,
  exchange,
}) => {
  test.slow() // through five screens and back
  const card = cardOf(exchange, owner => owner === '')
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_simCards', 'sims')
  await find(app, 'search').fill(card.number.slice(-4))
  await find(app, 'search').press('Enter')
  await expect(find(app, 'sims').getByRole('button', { name: /\+7/ })).toHaveCount(1)

  await open(app, `sim_${card.number}`, 'sim_on')
  await open(app, 'sim_on', 'save_sim')
  await expect(find(app, 'save_sim')).toBeDisabled()
  await open(app, 'sim_employee', 'candidates')
  const candidate = find(app, 'candidates').getByRole('radio').first()
  const login = (await candidate.getAttribute('data-testid'))?.replace('account_', '') ?? ''
  await candidate.click()
  await find(app, 'save_sim').click()
  const name = exchange.company.people.find(person => person.login === login)?.name ?? 'nobody'
  await expect(find(app, 'sim_holder')).toContainText(name)
  expect(card.owner).toBe(login)
  await find(app, 'back').click()
  await expect(find(app, `sim_${card.number}`)).toContainText(name)
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'accounts')
  await find(app, 'search').fill(name)
  await find(app, 'search').press('Enter')
  await open(app, `account_${login}`, 'employee_sim_card')

  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_simCards', 'sims')
  await open(app, `sim_${card.number}`, 'sim_edit')
  await open(app, 'sim_edit', 'sim_company')
  await find(app, 'sim_company').click()
  await find(app, 'save_sim').click()
  await expect(find(app, `phone_${card.number}`)).toBeInViewport()
  expect(card.owner).toEqual({})
})

test('an employee is given a free card, another one, and none', async ({ signedIn: app, exchange }) => {
  const { company } = exchange
  const old = cardOf(exchange, owner => !!owner && typeof owner === 'string')
  const login = String(old.owner)
  const free = cardOf(exchange, owner => owner === '')
  async function choose(row: string) {
    await open(app, 'employee_sim', row)
    await expect(find(app, 'save_employee')).toHaveCount(0)
    await open(app, row, 'save_employee')
    await find(app, 'save_employee').click()
  }
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', `account_${login}`)
  await open(app, `account_${login}`, 'edit_account')
  await open(app, 'edit_account', 'employee_sim')
  await open(app, 'employee_sim', 'free_sims')
  await expect(find(app, 'free_sims').getByTestId(/^sim_/).first()).toHaveAttribute('data-testid', `sim_${old.number}`)
  await expect(find(app, `sim_${old.number}`)).toBeChecked()
  await choose(`sim_${free.number}`)
  await expect(find(app, 'employee_sim_card')).toContainText(free.number.slice(-2))
  expect([old.owner, free.owner]).toEqual(['', login])

  await open(app, 'edit_account', 'employee_sim')
  await choose('without_sim')
  await expect(find(app, 'edit_account')).toBeVisible()
  await expect(app.getByTestId('employee_sim_card')).toHaveCount(0)
  expect(company.sims.filter(({ owner }) => owner === login)).toEqual([])
})

test('no card is taken from somebody who has got it while an employee was edited', async ({
  signedIn: app,
  exchange,
}) => {
  const [card, other] = exchange.company.sims.filter(({ owner }) => owner === '')
  const old = cardOf(exchange, owner => owner === 'head')
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_accounts', 'account_head')
  await open(app, 'account_head', 'edit_account')
  await open(app, 'edit_account', 'employee_sim')
  await open(app, 'employee_sim', 'free_sims')
  await open(app, `sim_${card!.number}`, 'save_employee')
  Object.assign(card!, { owner: 'user' })
  Object.assign(old, { owner: '' })
  Object.assign(other!, { owner: 'head' })
  await find(app, 'save_employee').click()
  await app.getByRole('button', { name: 'Close' }).click()
  await expect(find(app, 'employee_sim')).toContainText(other!.number.slice(-2))
  await expect(find(app, 'save_employee')).toBeDisabled()
  expect([card!.owner, other!.owner]).toEqual(['user', 'head'])
})

test('a card that was given without an answer is given back, unless somebody else has got the old one', async ({
  signedIn: app,
  exchange,
}) => {
  const card = cardOf(exchange, owner => owner === '')
  const old = cardOf(exchange, owner => owner === 'head')
  await walk(app, 'tab_settings', 'settings_accounts', 'account_head', 'edit_account', 'employee_sim', 'free_sims')
  await open(app, `sim_${card.number}`, 'save_employee')
  await loseAnswer(exchange, 'setuserinfo', find(app, 'save_employee'))
  await giveUpWaiting(app)
  expect([card.owner, old.owner]).toEqual(['head', ''])
  await open(app, 'employee_sim', 'free_sims')
  await open(app, `sim_${old.number}`, 'save_employee')
  old.owner = 'user'
  await find(app, 'save_employee').click()
  await app.getByRole('button', { name: 'Close' }).click()
  await expect(find(app, 'employee_sim')).toContainText(card.number.slice(-2))
  expect([card.owner, old.owner]).toEqual(['head', 'user'])
})

test('a card goes back to its holder after a save whose answer was lost', async ({ signedIn: app, exchange }) => {
  const card = cardOf(exchange, owner => owner === 'head')
  await walk(app, 'tab_settings', 'settings_simCards', `sim_${card.number}`, 'sim_edit', 'sim_company')
  await find(app, 'sim_company').click()
  await loseAnswer(exchange, 'setsim', find(app, 'save_sim'))
  await giveUpWaiting(app)
  expect(card.owner).toEqual({})
  await find(app, 'sim_employee').click()
  await find(app, 'save_sim').click()
  await expect(find(app, 'sim_edit')).toBeVisible()
  expect(card.owner).toBe('head')
})

test('a save survives silence and a lost connection; a person who is gone is replaced by another one', async ({
  signedIn: app,
  exchange,
  context,
}) => {
  const { company } = exchange
  const card = cardOf(exchange, owner => owner === '')
  const login = await pickSomebody(app, card.number)
  company.people = company.people.filter(person => person.login !== login)
  await find(app, 'save_sim').click()
  await expect(app.getByText('Something went wrong.')).toBeVisible()
  await find(app, 'popup_cancel').click()
  await open(app, 'sim_new_holder', 'candidates')
  await expect(app.getByRole('radio', { name: 'nobody' })).toHaveCount(0)
  const last = find(app, 'candidates').getByRole('radio').last()
  const other = (await last.getAttribute('data-testid'))?.replace('account_', '') ?? ''
  await last.click()

  await context.setOffline(true)
  await find(app, 'save_sim').click()
  await expect(app.getByText('No internet connection.')).toBeVisible()
  await context.setOffline(false)
  await app.clock.install()
  exchange.control.add({ command: 'setsim', silent: true, times: 1 })
  await find(app, 'popup_action2').click()
  await expect.poll(() => exchange.control.received.at(-1)?.['']).toBe('setsim')
  await app.clock.fastForward(25_000)
  await expect(app.getByText('No connection to server.')).toBeVisible()
  await find(app, 'popup_action2').click()
  await expect(find(app, 'sim_holder')).toBeVisible()
  expect(card.owner).toBe(other)
})

test('a card that somebody else has given away meanwhile stays with its new holder until the user has seen him', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  const card = cardOf(exchange, owner => owner === '')
  const login = await pickSomebody(app, card.number)
  const holder = company.people.find(
    person => person.login !== login && !company.sims.some(sim => sim.owner === person.login),
  )!
  card.owner = holder.login

  await find(app, 'save_sim').click()
  await app.getByRole('button', { name: 'Close' }).last().click()
  await expect(find(app, 'sim_new_holder')).toContainText(holder.name)
  await expect(find(app, 'save_sim')).toBeDisabled()
  expect(card.owner).toBe(holder.login)
  await open(app, 'sim_new_holder', 'candidates')
  await find(app, `account_${login}`).click()
  await find(app, 'save_sim').click()
  await expect(find(app, 'sim_holder')).toBeVisible()
  expect(card.owner).toBe(login)
})

test('switching off asks first; a refusal changes nothing and can be tried again', async ({
  signedIn: app,
  exchange,
}) => {
  const card = cardOf(exchange, owner => !!owner && typeof owner === 'string')
  await app.getByTestId('tab_settings').click()
  await open(app, 'settings_simCards', 'sims')
  await open(app, `sim_${card.number}`, 'sim_off')
  await open(app, 'sim_off', 'popup_action2')
  exchange.control.add({ command: 'setsim', times: 1, reply: { error: 'BUSY' } })
  await find(app, 'popup_action2').click()
  await expect(app.getByText('Something went wrong.')).toBeVisible()
  expect(card.owner).not.toBe('')
  await find(app, 'popup_action2').click()
  await expect(find(app, 'sim_on')).toBeVisible()
  expect(card.owner).toBe('')

  exchange.company.sims = exchange.company.sims.filter(other => other !== card)
  await find(app, 'sim_on').click()
  await app.getByRole('button', { name: 'Close' }).last().click()
  await expect(find(app, 'sims')).toBeVisible()
  await expect(app.getByTestId(`sim_${card.number}`)).toHaveCount(0)
})

test('what is done with cards is reported, once each time', async ({ signedIn: app, exchange }) => {
  test.slow() // every button of three screens
  const card = cardOf(exchange, owner => !!owner && typeof owner === 'string')
  await app.getByTestId('tab_settings').click()
  await find(app, 'settings_simCards').waitFor()
  await readEvents(app)
  await open(app, 'settings_simCards', 'sims')
  await open(app, `sim_${card.number}`, 'sim_mode')
  expect(await readEvents(app)).toEqual([
    'screen_Settings SimCards',
    'SimCards open',
    'screen_Settings SimCard',
    'SimCard open',
  ])
  for (const [row, place] of [
    ['sim_mode', 'employee'],
    ['sim_holder', 'name'],
  ] as const) {
    await expect(async () => {
      await find(app, row).click()
      await expect.poll(() => readEvents(app), { timeout: 900 }).toEqual([`click_sim ${place}`])
    }).toPass()
  }

  await open(app, 'sim_edit', 'sim_company')
  await find(app, 'sim_company').click()
  await find(app, 'sim_employee').click()
  await open(app, 'sim_new_holder', 'candidates')
  await find(app, 'candidates').getByRole('radio').last().click()
  await find(app, 'save_sim').click()
  await expect(find(app, 'sim_off')).toBeVisible()
  expect(await readEvents(app)).toEqual([
    'screen_SimCardEdit',
    'SimCardEdit open',
    'role_edit_sim company',
    'role_edit_sim employee',
    'choose_employee_sim',
    '[sim] save',
    'save_sim',
  ])

  await open(app, 'sim_off', 'popup_action2')
  await find(app, 'popup_cancel').click()
  await expect(find(app, 'popup_action2')).toHaveCount(0)
  await open(app, 'sim_off', 'popup_action2')
  await find(app, 'popup_action2').click()
  await open(app, 'sim_on', 'save_sim')
  await open(app, 'back', 'sim_on')
  await open(app, 'back', 'sims')
  expect(await readEvents(app)).toEqual([
    'click_off_sim',
    '[sim] switch off',
    'cancel_off_sim',
    'click_off_sim',
    '[sim] switch off',
    'confirm_off_sim',
    'click_on_sim',
    '[sim] switch on',
    'screen_SimCardEdit',
    'SimCardEdit open',
    'cancel_edit_sim',
    'back simCardEdit',
    'back SimCard',
    'SimCards open',
  ])
})
