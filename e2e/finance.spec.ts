import type { Page } from '@playwright/test'
import { changeVersion } from '../demo-pbx/company/plan'
import type { Finance } from '../demo-pbx/company/finance'
import { monthStart } from '../demo-pbx/company/clock'
import { moscow } from '../demo-pbx/company/company'
import { holdAnswers } from './holdAnswers'
import { expect, signIn, test } from './journey'
import { expectOnly, readEvents } from './readEvents'
import { find, tap } from './tap'

/** The button that a browser has in place of the pull. */
const refresh = (app: Page) => find(app, 'reload').last().dispatchEvent('click')

const openFinance = (app: Page) => app.getByTestId('tab_tariff').click()

/** As the company's calendar has it. */
const writeDay = (day: Date | string) =>
  new Date(day).toLocaleDateString('ru', { day: 'numeric', month: 'long', year: 'numeric', timeZone: 'Europe/Moscow' })

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000)
const nextMonth = () => monthStart(1, moscow.offset)

const states: [state: Finance['state'], place: string, words: () => string][] = [
  ['demo', 'demo', () => `до ${writeDay(inDays(21)).replace(' г.', '')}`],
  ['commercial', 'data', () => writeDay(nextMonth()).replace(' г.', '')],
  ['frozen', 'frozen', () => 'на 21 день'],
  ['blocked', 'blocked', () => 'заблокирована'],
]
for (const [state, place, words] of states) {
  test(`a ${state} company reads how long its exchange works`, async ({ app, exchange }) => {
    Object.assign(exchange.company.finance, { state, daysLeft: 21 })
    await signIn(app, exchange, 'admin')
    await openFinance(app)
    await expect(app.getByTestId(`payment_${place}`)).toContainText(words())
  })
}

for (const [locale, counts] of [
  ['ru-RU', ['1 день', '3 дня', '5 дней', '12 дней', '22 дня']],
  ['en-US', ['1 day', '2 days']],
] as const) {
  test.describe(`in ${locale}`, () => {
    test.use({ locale })

    test('the days that data is still kept are counted as people say them', async ({ app, exchange }) => {
      exchange.company.finance.state = 'frozen'
      await signIn(app, exchange, 'admin')
      await openFinance(app)
      for (const count of counts) {
        exchange.company.finance.daysLeft = parseInt(count)
        await refresh(app)
        await expect(app.getByTestId('payment_frozen')).toContainText(new RegExp(`\\b${count}(?!\\p{L})`, 'u'))
      }
    })
  })
}

test('from the total to the first charge of the year', async ({ signedIn: app, exchange }) => {
  await openFinance(app)
  await expect(app.getByTestId('price').first()).toContainText('1 490')
  await expect(app.getByTestId('total')).toContainText('4 504.6')

  await app.getByTestId('all_operations').click()
  const charges = app.getByTestId('charges')
  await expect(charges.getByRole('heading').first()).toBeVisible()
  const first = exchange.company.finance.charges.at(-1)
  const day = new Date(first?.timestamp ?? '').toLocaleString('ru', {
    day: 'numeric',
    month: 'long',
    timeZone: 'Europe/Moscow',
  })
  await expect(async () => {
    await charges.hover()
    await app.mouse.wheel(0, 20_000)
    await expect(charges.getByRole('heading', { name: new RegExp(`^${day}`) }).last()).toBeInViewport({ timeout: 500 })
  }).toPass()
})

test('what is missing is told, and can be asked for again', async ({ signedIn: app, exchange }) => {
  exchange.control.add({ command: 'tariff', times: 1, reply: { response: { s: {}, t: {}, ext: {} } } })
  await openFinance(app)
  await expect(app.getByText('финансовой информации')).toBeVisible()
  await app.getByTestId('try_again').click()
  await expect(app.getByTestId('total')).toBeVisible()

  exchange.control.add({ command: 'charges', times: 1, reply: { error: 'BUSY' } })
  await app.getByTestId('all_operations').click()
  await app.getByTestId('try_again').click()
  await expect(app.getByTestId('charge').last()).toBeVisible()
})

test('no answer, no connection, and back', async ({ signedIn: app, exchange }) => {
  await expect(find(app, 'today_all')).toBeVisible()
  await app.clock.install()
  const late = holdAnswers(exchange, 'tariff')
  await openFinance(app)
  await late.asked
  await app.clock.runFor(25_500)
  await expect(find(app, 'try_again')).toBeVisible()
  late.release()
  await expect(find(app, 'total')).toBeVisible()
  await app.clock.resume()

  await tap(find(app, 'all_operations'), find(app, 'charges'))
  await app.context().setOffline(true)
  await refresh(app)
  const tryAgain = find(app, 'popup_action2')
  await expect(tryAgain).toBeVisible()
  await app.context().setOffline(false)
  const countLoads = () => exchange.control.received.filter(command => command[''] === 'tariff').length
  const before = countLoads()
  await tryAgain.click()
  await expect.poll(countLoads).toBe(before + 1)
  await app.getByTestId('tab_settings').click()
  await openFinance(app) // since then it looks again whenever the user comes
  await expect.poll(countLoads).toBe(before + 2)
})

test('whatever is pressed is told once', async ({ signedIn: app }) => {
  await expect(find(app, 'today_all')).toBeVisible()
  await readEvents(app)
  await openFinance(app)
  await expect(find(app, 'total')).toBeVisible()
  const opened = ['screen_Tariff', 'Tariff open']
  await expectOnly(app, 'tab_tariff', '[navigation] tab tariff', ...opened)
  for (const [row, place] of [
    ['price', 'actual'],
    ['payment_data', 'data'],
    ['billing', 'master_num'],
    ['charge', 'separate_operation'],
  ] as const) {
    await find(app, row).first().click()
    await expectOnly(app, `click_tariff ${place}`)
  }
  await refresh(app)
  await expectOnly(app, 'pull_to_refresh Tariff')

  await tap(find(app, 'all_operations'), find(app, 'charges'))
  await expectOnly(app, 'click_tariff operations', 'screen_OperationsHistory', 'OperationsHistory open')
  await refresh(app)
  await expectOnly(app, 'pull_to_refresh OperationsHistory')
  await find(app, 'back').last().click()
  await expectOnly(app, 'back operationsHistory', ...opened)
})

test.describe('at 320 points, with texts of twice the size', () => {
  test.use({ partner: 'brimlark', viewport: { width: 320, height: 700 }, address: '?text=2' })

  test('no sum is cut in any language', async ({ signedIn: app }) => {
    await expect(find(app, 'tab_settings')).toBeVisible()
    for (const language of ['en-US', 'ro-RO', 'hy-AM', 'kk-KZ']) {
      await app.evaluate(speak => {
        const settings: unknown = JSON.parse(localStorage['root.settings'] ?? '{}')
        localStorage['root.settings'] = JSON.stringify(Object.assign({}, settings, { language: speak }))
      }, language)
      await app.reload()
      await openFinance(app)
      await expect(find(app, 'total')).toBeVisible()
      const rows = find(app, /^(price|total|charge)$/)
      expect(await rows.evaluateAll(findCut), language).toEqual([])
    }
  })
})

/** Texts that need more room than they have, or that leave the page. */
const findCut = (rows: Element[]) =>
  rows
    .flatMap(row => [...row.querySelectorAll('*')])
    .filter(text => text.scrollWidth > text.clientWidth + 1 || text.getBoundingClientRect().right > innerWidth)
    .map(text => text.textContent)

test.describe('harvik', () => {
  test.use({ partner: 'harvik', locale: 'en-US' })

  const versions: [name: string, prepare: Parameters<typeof prepareVersion>[1], words: string, hasNumber: boolean][] = [
    ['a version with options', 'Бизнес', 'Additional options', false],
    ['an individual version', 'Индивидуальная', 'Contact your manager', true],
    ['a demo version', 'demo', 'For free', true],
  ]
  for (const [name, version, words, hasNumber] of versions) {
    test(name, async ({ app, exchange }) => {
      prepareVersion(exchange.company, version)
      await signIn(app, exchange, 'admin')
      await openFinance(app)
      await expect(app.getByTestId('finance')).toContainText(words)
      await expect(app.getByTestId('version').getByRole('link')).toHaveCount(hasNumber ? 1 : 0)
    })
  }
})

function prepareVersion(company: Parameters<typeof changeVersion>[0], version: 'demo' | 'Бизнес' | 'Индивидуальная') {
  if (version === 'demo') company.finance.state = 'demo'
  else changeVersion(company, version)
}

test.describe('duskvane', () => {
  test.use({ partner: 'duskvane' })

  test('a frozen company begins with its finances; who has no right to them sees no tab', async ({ app, exchange }) => {
    exchange.company.finance.state = 'frozen'
    await signIn(app, exchange, 'admin')
    await expect(app.getByTestId('payment_frozen')).toBeVisible()

    await app.getByTestId('tab_settings').click()
    await app.getByTestId('log_out').click()
    await app.getByTestId('popup_action2').click()
    await signIn(app, exchange, 'user')
    await expect(app.getByTestId('tab_settings')).toBeVisible()
    await expect(app.getByTestId('tab_tariff')).toHaveCount(0)
  })
})
