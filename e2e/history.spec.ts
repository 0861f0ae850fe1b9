import type { Page } from '@playwright/test'
import type { Call } from '../demo-pbx/company/calls'
import { moscow } from '../demo-pbx/company/company'
import { idOf } from '../demo-pbx/company/findCalls'
import { formatPhone } from '../demo-pbx/company/phones'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, signIn, test } from './journey'

const calls = (app: Page) => app.getByTestId('call')

/** Shows the company's calls of last week, and answers with them: there are some on every day of the year. */
async function openLastWeek(app: Page, { company, control }: Exchange): Promise<Call[]> {
  await expect(calls(app).first()).toBeVisible()
  const asked = control.received.length
  await app.getByTestId('history_period').click()
  await app.getByTestId('choice_last_week').click()
  // More calls of this week may still have been asked for.
  const isFirst = ({ '': name, last_call_id }: Record<string, unknown>) => name === 'gethistory' && !last_call_id
  const findQuestion = () => control.received.slice(asked).find(isFirst)
  await expect.poll(findQuestion).toBeTruthy()
  const { start, end } = findQuestion() ?? {}
  const all = [...company.calls.between(Date.parse(String(start)), Date.parse(String(end)) + 999)]
  return all.filter(({ callee }) => !callee)
}

/** Brings the loaded calls to their end; more of them come meanwhile. */
const scrollDown = (app: Page) =>
  app.getByTestId('calls').evaluate(({ firstElementChild: list }) => list?.scrollTo(0, list.scrollHeight))

async function scrollToEnd(app: Page, week: Call[]) {
  const oldest = week.at(-1)
  if (!oldest) throw new Error('There are no calls')
  await expect(async () => {
    await scrollDown(app)
    await expect(app.getByTestId('calls').getByRole('progressbar')).toHaveCount(0, { timeout: 100 })
    await expect(calls(app).last()).toContainText(nameOf(oldest), { timeout: 100 })
    await expect(calls(app).last()).toContainText(timeOf(oldest), { timeout: 100 }) // others may be of the same client
  }).toPass()
}

/** "9:05", on the company's clock. */
const timeOf = ({ start }: Call) =>
  new Date(start - moscow.offset * 60_000).toISOString().slice(11, 16).replace(/^0/, '')

const nameOf = ({ client }: Call) => (client ? formatPhone(client) : 'Номер не определен')

const kinds = { in: 'Входящий', missed: 'Пропущенный', out: 'Исходящий', noanswer: 'Исходящий', inner: '' }
const kindOf = ({ type }: Call) => kinds[type]

test('a week of calls to its end; nothing is asked twice', async ({ inHistory: app, exchange }) => {
  const { received } = exchange.control
  const week = await openLastWeek(app, exchange)
  await scrollToEnd(app, week)

  const questions = received.filter(({ '': name, end }) => name === 'gethistory' && end === received.at(-1)?.end)
  const expected = week.filter((_call, index) => index > 0 && index % 20 === 0)
  expect(questions.map(question => question.last_call_id)).toEqual([
    undefined,
    ...expected.map(call => idOf(week[week.indexOf(call) - 1] ?? call)),
  ])
  const facts = received
    .map(({ '': name }) => name)
    .filter(name => /users|getcompanytelnums|historyexists/.test(`${name}`))
  expect(facts).toEqual(['historyexists', 'getcompanytelnums']) // the first one is the dashboard's
})

test('a search by name, by number and by "8…"', async ({ inHistory: app, exchange }) => {
  const week = await openLastWeek(app, exchange)
  const client = week.find(call => call.client.startsWith('79'))?.client ?? ''
  const search = app.getByTestId('history_search')
  for (const [text, fits] of [
    ['Соколова', call => call.person.name.includes('Соколова')],
    [formatPhone(client).slice(-9), call => call.client === client],
    [`8${client.slice(1, 7)}`, call => call.client.startsWith(client.slice(0, 7))],
  ] satisfies [string, (call: Call) => boolean][]) {
    await search.fill(text)
    await search.press('Enter')
    const found = week.filter(fits)
    await expect(app.getByTestId('history_period')).toContainText(`(${found.length} `)
    const [newest] = found as [Call]
    await expect(calls(app).first()).toContainText(nameOf(newest))
    await expect(calls(app).first()).toHaveAccessibleName(
      new RegExp(`^${kindOf(newest)}, .*${nameOf(newest).slice(-5)}`),
    )
  }

  await app.getByTestId('history_search-clear').click()
  await expect(app.getByTestId('history_period')).toContainText(`(${week.length} `)
})

test('the network is lost while more calls come, and they go on when it is back', async ({
  inHistory: app,
  exchange,
}) => {
  const week = await openLastWeek(app, exchange)
  await expect(calls(app).first()).toContainText(nameOf(week[0] as Call))
  await app.waitForLoadState('networkidle') // the popups have been fetched
  await app.context().setOffline(true)
  await expect(async () => {
    await scrollDown(app) // calls that were on their way may have come below
    await expect(app.getByTestId('load_more')).toBeInViewport({ timeout: 100 })
  }).toPass()

  await app.context().setOffline(false)
  await scrollToEnd(app, week)
})

test('a company that has never made a call is welcomed at once', async ({ app, exchange }) => {
  exchange.control.add({ command: 'historyexists', reply: { response: { exists: false } } })
  exchange.control.add({ command: 'gethistory', reply: { response: { Calls: [], Counts: {} } } })
  await signIn(app, exchange, 'admin')
  await app.getByTestId('tab_history').click()
  await expect(app.getByRole('heading', { name: 'История звонков' })).toBeVisible()
})

test('in place of the calls stands what is wrong; trying again helps', async ({ inHistory: app, exchange }) => {
  await expect(calls(app).first()).toBeVisible()
  await app.context().setOffline(true)
  await app.getByTestId('history_INTERNAL').click()
  await expect(app.getByText('Нет интернета')).toBeVisible()

  exchange.control.add({ command: 'gethistory', reply: { error: 'BUSY' } })
  await app.context().setOffline(false)
  await expect(app.getByText('Что-то пошло не так')).toBeVisible()
  exchange.control.clear()
  await app.getByTestId('try_again').click()
  await expect(app.getByTestId('try_again')).toHaveCount(0)
})

test('the notice of a missed call leads to its card', async ({ inHistory: app, exchange }) => {
  const week = await openLastWeek(app, exchange)
  const missed = week.findLast(({ type, client }) => type === 'missed' && client)
  const data = { date: new Date(missed?.start ?? 0).toISOString(), data_from: missed?.client }
  await app.getByTestId('tab_settings').click()
  await app.evaluate(detail => dispatchEvent(new CustomEvent('push-opened', { detail })), { data })
  await expect(app.getByTestId('card_client')).toContainText(formatPhone(missed?.client ?? ''))
  await app.keyboard.press('Escape')
  await expect(calls(app).first()).toBeVisible()
})
