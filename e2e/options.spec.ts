import { expect, test } from './journey'
import { find, open } from './steps'
import { walk } from './tap'

test.use({ locale: 'en-US' })

test('a number, a range and anonymous callers are barred; what somebody else bars meanwhile stays', async ({
  signedIn: app,
  exchange,
}) => {
  const { blackList } = exchange.company
  const [first = ''] = Object.keys(blackList.telnums)
  await walk(app, 'tab_settings', 'settings_additional', 'addSettBL', 'add_blocked')
  await find(app, 'block_anonyms').click()
  for (const number of ['84951234567', '7912345*']) {
    await open(app, 'add_blocked', 'blacklist_number')
    await find(app, 'blacklist_number').fill(number)
    await find(app, 'blacklist_add').click()
    await expect(app.getByTestId('blacklist_add')).toHaveCount(0)
  }
  await find(app, `unblock_${first}`).click()
  await expect(app.getByTestId(`blocked_${first}`)).toHaveCount(0)
  blackList.telnums['79990000000'] = 'by somebody else'
  await find(app, 'save_black_list').click()

  await expect(find(app, 'addSettBL')).toContainText('4')
  expect(exchange.company.blackList.settings).toMatchObject({ blockAnonyms: true })
  const { [first]: _freed, ...others } = blackList.telnums
  expect(exchange.company.blackList.telnums).toEqual({ ...others, '84951234567': '', '7912345*': '' })
})

test('pushes are switched on with a token, and only for chosen departments and numbers', async ({
  page,
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_pushNotifications', 'push_missed')
  await find(app, 'push_missed').click()
  await expect(app.getByText('Push notifications are disabled')).toBeVisible()
  await app.getByRole('button', { name: 'Cancel' }).click()
  await expect(find(app, 'push_missed')).not.toBeChecked()

  await page.evaluate(() => void Object.assign(globalThis, { pushToken: 'token-1' }))
  await find(app, 'push_missed').click()
  const sent = () => exchange.control.received.filter(one => one[''] === 'setpushtoken' && 'enabled' in one).at(-1)
  await expect.poll(sent).toMatchObject({ enabled: true, token: 'token-1' })
  await expect(find(app, 'push_missed')).toBeChecked()

  await open(app, 'missed_calls', 'save_missed_calls')
  await expect(find(app, 'save_missed_calls')).toBeDisabled()
  const [department] = exchange.company.departments
  const row = find(app, `group_${department?.id}`)
  await row.click()
  await row.click()
  await expect(find(app, 'save_missed_calls')).toBeDisabled()
  await row.click()
  await find(app, 'save_missed_calls').click()
  await expect(find(app, 'missed_calls')).toBeVisible()
  expect(exchange.company.pushSubscriptions.get('admin')).toEqual({ groups: [department?.id], telnums: [] })
})

test('a refused recommendation keeps its words until the exchange has taken them', async ({
  signedIn: app,
  exchange,
}) => {
  await walk(app, 'tab_settings', 'settings_recommend', 'star_5')
  await find(app, 'star_3').click()
  await find(app, 'recommend_message').fill(' Nice, but … ')
  exchange.control.add({ command: 'sendfeedback', times: 1, reply: { response: 'no' } })
  await find(app, 'send_recommendation').click()
  await app.getByRole('button', { name: 'Try again' }).click()
  await expect(app.getByText('Thank you for rating!')).toBeVisible()
  const { data } = exchange.control.received.findLast(one => one[''] === 'sendfeedback') ?? {}
  expect(data).toMatchObject({ feedbackType: 'feedback', rating: 3, message: ' Nice, but … ', role: 'admin' })
})
