import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { find, tap, walk } from './tap'

test.use({ locale: 'en-US' })
test.describe.configure({ timeout: 120_000 }) // many rows to press, and each rests for a second afterwards

const TN = '74990000101' // a menu answers around the clock
const ROOT = `ivr_${TN}`

const openMenu = (app: Page) => walk(app, 'tab_settings', 'settings_phones', `phone_${TN}`, 'phone_edit', 'ivr_key_1')

const title = (app: Page, name: string) => app.getByRole('heading', { name, exact: true })
const openKey = (app: Page, key: string, name: string) => tap(find(app, `ivr_key_${key}`), title(app, name))
const goBack = (app: Page, name: string) => tap(find(app, 'back'), title(app, name))

/** Chooses what the key leads to. */
async function lead(app: Page, type: string) {
  await walk(app, 'ivr_type', `choice_${type}`)
  await find(app, `choice_${type}`).click()
}

test('menus two levels down are named, filled and saved; all others stay as they were', async ({
  signedIn: app,
  exchange,
}) => {
  const { menus, people, departments } = exchange.company
  const before = structuredClone(menus)
  const [, , , person] = people
  if (!person) throw new Error('Nobody is there')

  await openMenu(app)
  await openKey(app, '3', 'Button 3')
  await openKey(app, '2', 'Button 3 -> Button 2')
  await lead(app, 'ivr')
  await find(app, 'ivr_name').fill('  Opening hours ')
  await openKey(app, '2', 'Button 3 -> Button 2 -> Button 2')
  await lead(app, 'acc')
  await find(app, `account_${person.login}`).click()
  await expect(find(app, 'ivr_target')).toContainText(person.name)
  await goBack(app, 'Button 3 -> Button 2')
  await goBack(app, 'Button 3')
  await expect(find(app, 'ivr_key_2')).toContainText('Opening hours')
  await tap(find(app, 'back'), find(app, 'save'))
  await tap(find(app, 'save'), find(app, 'phone_edit'))

  const id = `${ROOT}_3_2`
  const toDepartment = { Action: 'group', Data: departments[0]?.id }
  const toPerson = { Action: 'acc', Data: person.login }
  const above = before[`${ROOT}_3`]
  expect(menus).toEqual({
    ...before,
    [`${ROOT}_3`]: {
      ...above,
      Items: [...(above?.Items ?? []), { Button: '2', Action: 'ivr', Data: id }],
    },
    [id]: expect.objectContaining({
      ID: id,
      Name: 'Opening hours',
      voice: 'greeting_ivr',
      Items: [
        { Button: '1', ...toDepartment },
        { Button: 'timeout', ...toDepartment },
        { Button: '2', ...toPerson },
      ],
    }),
  })
})

test('a fourth key comes and goes', async ({ signedIn: app }) => {
  await openMenu(app)
  await find(app, 'ivr_add').click()
  await openKey(app, '4', 'Button 4')
  await lead(app, 'company_vm')
  await tap(find(app, 'back'), find(app, 'ivr_add'))
  await expect(find(app, 'ivr_key_4')).toContainText('Company autoresponder')
  await walk(app, 'ivr_key_4', 'ivr_delete', 'popup_action2')
  await find(app, 'popup_action2').click()
  await expect(find(app, 'ivr_key_3')).toBeVisible()
  await expect(find(app, 'ivr_key_4')).toHaveCount(0)
  await expect(find(app, 'save')).toBeDisabled()
})

test('no way back leaves a menu without a name', async ({ signedIn: app }) => {
  const warning = app.getByText('Name not specified')
  await openMenu(app)
  await openKey(app, '2', 'Button 2')
  await lead(app, 'ivr')
  await find(app, 'ivr_name').fill('  ')
  for (const leave of [() => find(app, 'back').click(), () => app.goBack(), () => app.keyboard.press('Escape')]) {
    await leave()
    await expect(warning).toBeVisible()
    await find(app, 'popup_cancel').click()
    await expect(find(app, 'ivr_name')).toBeFocused()
  }
  await tap(find(app, 'back'), warning)
  await find(app, 'popup_action2').click()
  await expect(find(app, 'save')).toBeDisabled()
})

test('menus that the exchange refuses to tell at first are asked for again once they matter', async ({
  signedIn: app,
  exchange,
}) => {
  const { company, control } = exchange
  control.add({ command: 'ivrs', reply: { error: 'BUSY' }, times: 2 })
  await walk(app, 'tab_settings', 'settings_phones', 'phone_74990000100', 'phone_edit', 'route_kind')
  await walk(app, 'route_kind', 'choice_ivr')
  await find(app, 'choice_ivr').click()
  await tap(find(app, 'popup_action2'), find(app, 'ivr_key_1'))
  await tap(find(app, 'save'), find(app, 'phone_edit'))
  expect(company.menus.ivr_74990000100?.Items).toHaveLength(2)
})

test('an exchange that tells no menus for once has none of them overwritten', async ({ signedIn: app, exchange }) => {
  const { menus } = exchange.company
  await openMenu(app)
  await openKey(app, '2', 'Button 2')
  await lead(app, 'company_vm')
  await tap(find(app, 'back'), find(app, 'save'))
  const [toColleague, , ...others] = menus[ROOT]?.Items ?? []
  Object.assign(toColleague ?? {}, { Action: 'acc', Data: 'user' }) // somebody else has just saved it
  const before = structuredClone(menus)

  exchange.control.add({ command: 'ivrs', bend: { field: 'ivrs', to: {} }, times: 1 })
  await tap(find(app, 'save'), app.getByText('Menu is not set up'))
  expect(menus).toEqual(before)
  await find(app, 'popup_cancel').click()
  await tap(find(app, 'save'), find(app, 'phone_edit'))
  const mine = { Button: '2', Action: 'company_vm', Data: 'pbx_voicemail' }
  expect(menus).toEqual({ ...before, [ROOT]: { ...before[ROOT], Items: [toColleague, mine, ...others] } })
})
