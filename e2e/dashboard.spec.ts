import type { Page } from '@playwright/test'
import { dayFromNow } from '../demo-pbx/company/clock'
import { moscow } from '../demo-pbx/company/company'
import { holdAnswers } from './holdAnswers'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { find, tap, walk } from './tap'

const figures = (app: Page) => app.getByTestId(/^today_/)
const period = (app: Page) => app.getByTestId('history_period')
const noCalls = 'Звонков'

/** Of the company's day: this machine may be in another one. */
const startOfToday = () => Date.parse(dayFromNow(0, moscow.offset))

test('each figure of the day leads to exactly its calls', async ({ signedIn: app }) => {
  await expect(figures(app).first()).toBeVisible()
  const ids = await figures(app).evaluateAll(all => all.map(({ dataset }) => dataset.testid ?? ''))
  expect(ids.sort()).toEqual(['today_all', 'today_in', 'today_missed', 'today_out'])
  await readEvents(app)
  const counts: Record<string, string | undefined> = {}
  for (const id of ids) {
    counts[id] = /\d+/.exec(await app.getByTestId(id).innerText())?.[0]
    await app.getByTestId(id).click()
    await expect(period(app)).toContainText(`За сегодня (${counts[id]} `)
    const kind = id.replace('today_', '')
    const touched = [`click_diagram ${kind}`, `[dashboard] touch dashboard ${kind}`]
    expect(await readEvents(app)).toEqual([...touched, 'screen_History', 'History open'])
    await app.getByTestId('tab_dashboard').click()
    await expect.poll(() => readEvents(app)).toContain('Dashboard open')
  }

  await walk(app, 'week_calls', 'history_period')
  await expect(period(app)).toContainText('За эту неделю')
  await walk(app, 'tab_dashboard', 'week_statistics')
  await tap(find(app, 'week_statistics'), app.getByRole('heading', { name: 'Статистика' }))
  const today = find(app, 'calls_period').first()
  await expect(today).toHaveAccessibleName(new RegExp(`, ${counts.today_all}$`))
  const reports = await readEvents(app)
  const ways = ['history_button', '[dashboard] button history', 'stat_button', '[dashboard] button stat']
  expect(reports.filter(event => /button/.test(event))).toEqual(ways)
})

test('a company without calls, a day without any, and the first one', async ({ app, exchange }) => {
  const { calls } = exchange.company
  calls.keeps = () => false
  await signIn(app, exchange, 'admin')
  await expect(app.getByText('первый звонок')).toBeVisible()

  calls.keeps = ({ start }) => start < startOfToday()
  await app.getByTestId('tab_settings').click()
  await app.getByTestId('tab_dashboard').click()
  await expect(app.getByText(noCalls)).toBeVisible()

  calls.keeps = () => true
  await app.getByTestId('reload').press('Enter')
  await expect(figures(app).first()).toBeVisible()
})

test('offline and back, a refusal, and an answer that comes late', async ({ signedIn: app, exchange }) => {
  await expect(figures(app).first()).toBeVisible()
  await app.context().setOffline(true)
  await app.getByTestId('reload').press('Enter')
  await expect(app.getByText('Нет интернета')).toBeVisible()
  await app.context().setOffline(false)
  await expect(figures(app).first()).toBeVisible()

  exchange.control.add({ command: 'historyexists', reply: { error: 'BUSY' }, times: 1 })
  await app.getByTestId('reload').press('Enter')
  await app.getByTestId('popup_action2').click()
  await expect(figures(app).first()).toBeVisible()

  await readEvents(app)
  const late = holdAnswers(exchange, 'getstat')
  await app.clock.install()
  await app.getByTestId('reload').press('Enter')
  await late.asked
  await app.clock.runFor(26_000)
  await expect(app.getByTestId('try_again')).toBeVisible()
  const told = ['[error] screen dashboard timeout historyexists', 'requestTimeout dashboard historyexists']
  expect((await readEvents(app)).filter(event => /error|Timeout/.test(event)).sort()).toEqual(told)
  await app.clock.resume()
  late.release()
  await expect(figures(app).first()).toBeVisible()
})

test('the connection ends between the sign-in and the first figures', async ({ signedIn: app, exchange }) => {
  await expect(figures(app).first()).toBeVisible()
  const lost = holdAnswers(exchange, 'historyexists')
  await app.reload()
  await lost.asked
  exchange.forgetSessions()
  lost.release()
  await expect(figures(app).first()).toBeVisible()
})

test('who may not see the statistics isn’t led there', async ({ app, exchange }) => {
  exchange.company.signIn = { accessRights: { dashboard: true, history: { external: { calls: true } } } }
  await signIn(app, exchange, 'admin')
  await expect(app.getByTestId('week_calls')).toBeVisible()
  await expect(app.getByTestId('week_statistics')).toHaveCount(0)
})

test('figures that have grown old are renewed without a word, and stay when that fails', async ({
  signedIn: app,
  exchange,
}) => {
  const { control, company } = exchange
  const all = app.getByTestId('today_all')
  const before = await all.innerText()
  const comeBack = async (minutes: number) => {
    await app.clock.setSystemTime(Date.now() + minutes * 60_000)
    await app.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  }
  const questions = () => control.received.filter(({ '': name }) => name === 'getstat').length

  control.add({ command: 'getstat', times: 1, reply: { error: 'BUSY' } })
  await comeBack(2)
  await expect.poll(questions).toBe(2)
  company.calls.keeps = ({ type }) => type !== 'missed'
  const late = holdAnswers(exchange, 'getstat')
  await comeBack(4)
  await late.asked
  await expect(all).toHaveText(before)
  late.release()
  await expect(all).not.toHaveText(before)
  await expect(app.getByTestId('popup_action2')).toHaveCount(0)
})

test('yesterday’s figures are gone when the user comes back on a new day', async ({ signedIn: app }) => {
  await expect(figures(app).first()).toBeVisible()
  await app.clock.setSystemTime(Date.now() + 86_400_000)
  await app.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(app.getByText(noCalls)).toBeVisible()
})
