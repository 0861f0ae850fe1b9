import type { Page } from '@playwright/test'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { find, open } from './steps'
import { tap, walk } from './tap'

test.use({ locale: 'en-US' })

test('a number, a range and anonymous callers are barred; what somebody else bars meanwhile stays', async ({
  signedIn: app,
  exchange,
}) => {
  const { blackList } = exchange.company
  const [first = ''] = Object.keys(blackList.telnums)
  await walk(app, 'tab_settings', 'settings_additional', 'addSettBL')
  await readEvents(app)
  await walk(app, 'addSettBL', 'add_blocked')
  await find(app, 'block_anonyms').click()
  const eightForSeven = ['Home', 'Shift+ArrowRight', 'Shift+ArrowRight', 'Delete', '8']
  for (const [number, ...correction] of [['74951234567', ...eightForSeven], ['7912345*']] as const) {
    await open(app, 'add_blocked', 'blacklist_number')
    await find(app, 'blacklist_number').fill(number)
    for (const key of correction) await find(app, 'blacklist_number').press(key)
    await find(app, 'blacklist_add').click()
    await expect(app.getByTestId('blacklist_add')).toHaveCount(0)
  }
  await find(app, `unblock_${first}`).click()
  await expect(app.getByTestId(`blocked_${first}`)).toHaveCount(0)
  blackList.telnums['79990000000'] = 'by somebody else'
  exchange.control.add({ command: 'setblacklist', times: 1, reply: { response: false } })
  await find(app, 'save_black_list').click()
  await app.getByRole('button', { name: 'Try again' }).click()

  await expect(find(app, 'addSettBL')).toContainText('4')
  expect(exchange.company.blackList.settings).toMatchObject({ blockAnonyms: true })
  const { [first]: _freed, ...others } = blackList.telnums
  expect(exchange.company.blackList.telnums).toEqual({ ...others, '84951234567': '', '7912345*': '' })
  const added = ['bl_add_num', '[blacklist] add number', 'bl_add_num_confirm', '[blacklist] add number confirm']
  expect(await readEvents(app)).toEqual([
    ...['screen_Blacklist', 'AdditionalBlackList open', 'bl_on_anonym', '[blacklist] on anonym'],
    ...[...added, ...added, 'bl_delete_num', '[blacklist] delete number', 'bl_save', '[blacklist] save'],
    ...['smth_went_wrong', '[error] pop-up addSettBL smth went wrong setblacklist', 'bl_save', '[blacklist] save'],
  ])
})

test('pushes are switched on with a token, and only for chosen departments and numbers', async ({
  page,
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_pushNotifications')
  await readEvents(app)
  await walk(app, 'settings_pushNotifications', 'push_missed')
  await find(app, 'push_missed').click()
  await expect(app.getByText('Push notifications are disabled')).toBeVisible()
  await app.getByRole('button', { name: 'Cancel' }).click()
  await expect(find(app, 'push_missed')).not.toBeChecked()

  await page.evaluate(() => void Object.assign(globalThis, { pushToken: 'token-1' }))
  exchange.control.add({ command: 'setpushtoken', times: 2, reply: { response: { error: 'BUSY' } } })
  await find(app, 'push_missed').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(find(app, 'push_missed')).not.toBeChecked()
  exchange.control.clear()
  await find(app, 'push_missed').click()
  const sent = () => exchange.control.received.filter(one => one[''] === 'setpushtoken' && 'enabled' in one).at(-1)
  await expect.poll(sent).toMatchObject({ enabled: true, token: 'token-1' })
  await expect(find(app, 'push_missed')).toBeChecked()
  const allowed = ['push_permission_allow', '[push] allow']
  const reported = [
    ...['[push] open', 'push_permission_disallow', '[push] disallow', ...allowed],
    ...['smth_went_wrong', '[error] pop-up pushNotifications smth went wrong setpushtoken'],
    ...[...allowed, 'missed_push_on', '[push missed] on'],
  ]
  const told: string[] = [] // in any order: the system's answer and the exchange's race
  await expect.poll(async () => told.push(...(await readEvents(app)))).toBe(reported.length)
  expect(told.sort()).toEqual(reported.sort())

  await open(app, 'missed_calls', 'save_missed_calls')
  await expect(find(app, 'save_missed_calls')).toBeDisabled()
  const { departments, numbers } = exchange.company
  const groups = departments.slice(0, 2).map(({ id }) => id)
  const telnums = numbers.slice(0, 1).map(({ number }) => number)
  const rows = [...groups.map(id => `group_${id}`), ...telnums.map(number => `telnum_${number}`)]
  for (const row of [...rows.slice(0, 2), ...rows.slice(0, 2)]) await find(app, row).click()
  await expect(find(app, 'save_missed_calls')).toBeDisabled()
  for (const row of rows) await find(app, row).click()
  await find(app, 'reload').last().dispatchEvent('click')
  await expect.poll(() => exchange.control.received.filter(one => one[''] === 'getpushsettings').length).toBe(2)
  await expect(find(app, 'reload').last()).toBeEnabled() // that answer has come
  await find(app, 'save_missed_calls').click()
  await expect(find(app, 'missed_calls')).toContainText('3')
  expect(exchange.company.pushSubscriptions.get('admin')).toEqual({ groups, telnums })
  expect(await readEvents(app)).toEqual(['[push missed] open list', 'save_missed_push 2 1', '[push missed] save 2 1'])
})

test('the history shows the names of the phone book once it may be read', async ({ signedIn: app }) => {
  await walk(app, 'tab_settings', 'settings_contactSynchronization')
  await readEvents(app)
  await walk(app, 'settings_contactSynchronization', 'contacts_switch')
  const contacts = find(app, 'contacts_switch')
  await contacts.click()
  const way = app.getByRole('dialog')
  await way.getByRole('button', { name: 'Go to settings' }).click()
  await expect(way).toBeVisible()
  await way.getByRole('button', { name: 'Cancel' }).click()
  await expect(contacts).not.toBeChecked()

  await app.evaluate(() => void Object.assign(globalThis, { phoneBook: [] }))
  await contacts.click()
  await expect(app.getByText('names from your contact list are displayed')).toBeVisible()
  await find(app, 'back').click()
  await expect(find(app, 'settings_contactSynchronization')).toContainText('Enabled')
  const moved = ['switch_on_contacts', '[show contacts] switch on']
  expect((await readEvents(app)).slice(0, 10)).toEqual([
    ...['screen_ShowContacts', '[show contacts] open', ...moved],
    ...['contacts_disallow_settings', '[show contacts] contacts disallow permission', ...moved],
    ...['contacts_allow_settings', '[show contacts] contacts allow permission'],
  ])
})

/** What the screen of the integrations says, and what is reported of it. */
async function readIntegrations(app: Page, words: string | RegExp) {
  await readEvents(app)
  await tap(find(app, 'settings_integrations'), app.getByText(words))
  const events = await readEvents(app)
  await app.keyboard.press('Escape')
  await expect(app.getByText(words)).toHaveCount(0)
  return events
}

test('the integrations are on, on without any, and off; each answer is reported once', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  await walk(app, 'tab_settings', 'settings_integrations')
  expect(await readIntegrations(app, 'Active Integrations')).toEqual(['Integrations open', 'screen_Integrations on'])

  const why = (expanded: boolean) => app.getByRole('button', { name: 'Why connect?', expanded })
  await tap(find(app, 'settings_integrations'), why(true))
  await tap(why(true), why(false))
  await app.keyboard.press('Escape')
  await expect(why(false)).toHaveCount(0)

  company.crms = company.crms.filter(({ isActive }) => !isActive)
  const without = ['Integrations open', 'screen_Integrations on_without_crm']
  expect(await readIntegrations(app, 'No connected')).toEqual(without)

  company.services = company.services.filter(service => service !== 'crm')
  const off = ['Integrations open', 'crm_off', 'screen_Integrations off']
  expect(await readIntegrations(app, /800.*000.*01.*00/)).toEqual(off) // the number to call for them
})

test.describe('harvik', () => {
  test.use({ partner: 'harvik' })

  test('why there are no integrations is told in the words of each version', async ({ signedIn: app, exchange }) => {
    const { company } = exchange
    company.services = company.services.filter(service => service !== 'crm')
    await walk(app, 'tab_settings', 'settings_integrations')
    for (const [name, words, event] of [
      ['Бизнес', 'You can enable integrations in the Cloud PBX web interface', 'crm_off'],
      ['Лайт', "The Lite version doesn't include integrations", 'crm_cant'],
      ['Индивидуальная', /800.*000.*01.*00/, 'crm_cant'],
    ] as const) {
      company.plan.name = name
      const off = ['Integrations open', event, 'screen_Integrations off']
      expect(await readIntegrations(app, words)).toEqual(off)
    }
  })
})

test('a refused recommendation keeps its words until the exchange has taken them', async ({
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_recommend')
  await readEvents(app)
  await walk(app, 'settings_recommend', 'star_5')
  await find(app, 'star_3').click()
  await find(app, 'recommend_message').fill(' Nice, but … ')
  exchange.control.add({ command: 'sendfeedback', times: 1, reply: { response: 'no' } })
  await find(app, 'send_recommendation').click()
  await app.getByRole('button', { name: 'Try again' }).click()
  await expect(app.getByText('Thank you for rating!')).toBeVisible()
  const { data } = exchange.control.received.findLast(one => one[''] === 'sendfeedback') ?? {}
  expect(data).toMatchObject({ feedbackType: 'feedback', rating: 3, message: ' Nice, but … ', role: 'admin' })
  expect(await readEvents(app)).toEqual([
    ...['rate_settings', 'screen_screen_Recommend', 'Recommend open', 'recom_submit 3', 'recom_error'],
    ...['smth_went_wrong', '[error] pop-up recommend smth went wrong sendfeedback'],
    ...['recom_submit 3', 'recom_thanks', 'recom_thanks', 'screen_Settings', 'Settings open'],
  ])
})

test('a notification asks for feedback, which can be answered by e-mail', async ({ app, exchange }) => {
  const button = { text: 'Write', action: 'feedback' }
  exchange.company.signIn = { notifications: [{ id: 1, data: { type: 'popup', title: 'Tell us', button } }] }
  await signIn(app, exchange, 'head')
  await app.getByRole('button', { name: 'Write' }).click()
  const [message, email, send] = ['feedback_message', 'feedback_email', 'send_feedback'].map(id => app.getByTestId(id))
  await email!.fill('me@')
  await message!.fill('Hello')
  await expect(app.getByText('Invalid e-mail address')).toBeVisible()
  await expect(send!).toBeDisabled()
  await email!.fill('me@firm.example')
  await readEvents(app)

  exchange.control.add({ command: 'sendfeedback', times: 1, reply: { response: 'no' } })
  await send!.click()
  await app.getByRole('button', { name: 'Try again' }).click()
  await expect(app.getByText('Message has been sent')).toBeVisible()
  const { data } = exchange.control.received.findLast(one => one[''] === 'sendfeedback') ?? {}
  expect(data).toMatchObject({ message: 'Hello', email: 'me@firm.example', role: 'h' })
  expect((await readEvents(app)).filter(event => event.startsWith('feedback'))).toEqual([
    ...['feedback_submit', 'feedback_error', 'feedback_submit'],
  ])
})
