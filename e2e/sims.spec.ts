import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'
import { find, open } from './steps'

test.use({ partner: 'duskvane', locale: 'en-US' })

/** Cards of each kind, by their owners. */
const cardOf = ({ company }: Exchange, fits: (owner: unknown) => boolean) => {
  const card = company.sims.find(({ owner }) => fits(owner))
  if (!card) throw new Error('No such card')
  return card
}

test('a card is switched on for somebody, given to the company, and switched off', async ({
  signedIn: app,
  exchange,
}) => {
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

  await open(app, 'sim_edit', 'sim_company')
  await find(app, 'sim_company').click()
  await find(app, 'save_sim').click()
  await expect.poll(() => card.owner).toEqual({})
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
