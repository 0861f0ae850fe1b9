import type { Page } from '@playwright/test'
import type { Company } from '../demo-pbx/company/company'
import { formatPhone } from '../demo-pbx/company/phones'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { walk } from './tap'

const WEEK = 7 * 86_400_000

/** A missed call of the last days, and the message that told of it. */
function findMissed({ calls }: Company) {
  const recent = [...calls.between(Date.now() - WEEK, Date.now())]
  const { start, client } = recent.findLast(({ type, client }) => type === 'missed' && client) ?? recent[0]!
  const data = { date: new Date(start).toISOString(), data_from: client }
  return { name: formatPhone(client), message: { title: 'Пропущенный звонок', body: client, data } }
}

const send = (app: Page, event: string, detail: unknown) =>
  app.evaluate(([event, detail]) => dispatchEvent(new CustomEvent(event as string, { detail })), [event, detail])

test('a push in front becomes a notice; an opened one leads to its call, also over the card of another', async ({
  inHistory: app,
  exchange,
}) => {
  const { name, message } = findMissed(exchange.company)
  await app.evaluate(() => void Object.assign(globalThis, { pushNotices: [] }))
  await send(app, 'push-message', message)
  const { title, body } = message
  expect(await app.evaluate('pushNotices')).toEqual([{ title, body, channelId: 'pomira_push_channel_id' }])

  await walk(app, 'call', 'card_client')
  await readEvents(app)
  await send(app, 'push-opened', message)
  await expect(app.getByTestId('card_client')).toHaveText(new RegExp(name.replace(/[+()]/g, '\\$&')))
  expect((await readEvents(app)).filter(event => event === 'push_open')).toHaveLength(1)
  await app.keyboard.press('Escape')
  await expect(app.getByTestId('card_client')).toHaveCount(0)
})

test('a push that was opened before the sign-in, or has started the app, leads to its call afterwards', async ({
  app,
  exchange,
}) => {
  const { name, message } = findMissed(exchange.company)
  await send(app, 'push-opened', message)
  await signIn(app, exchange, 'admin')
  await expect(app.getByTestId('card_client')).toContainText(name)

  await app.addInitScript(message => void Object.assign(globalThis, { pushThatStarted: message }), message)
  await app.reload()
  await expect(app.getByTestId('card_client')).toContainText(name)
})
