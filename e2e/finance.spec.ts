import type { Page } from '@playwright/test'
import { changeVersion } from '../demo-pbx/company/plan'
import type { Finance } from '../demo-pbx/company/finance'
import { expect, signIn, test } from './journey'

const openFinance = (app: Page) => app.getByTestId('tab_tariff').click()

const states: [state: Finance['state'], place: string, words: RegExp][] = [
  ['demo', 'demo', /до \d+ \S+ 20\d\d/],
  ['commercial', 'data', /1 \S+ 20\d\d/],
  ['frozen', 'frozen', /на 21 день/],
  ['blocked', 'blocked', /заблокирована/],
]
for (const [state, place, words] of states) {
  test(`a ${state} company reads how long its exchange works`, async ({ app, exchange }) => {
    Object.assign(exchange.company.finance, { state, daysLeft: 21 })
    await signIn(app, exchange, 'admin')
    await openFinance(app)
    await expect(app.getByTestId(`payment_${place}`)).toContainText(words)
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

test.describe('at 320 points, with texts of twice the size', () => {
  test.use({ viewport: { width: 320, height: 700 } })

  test('no sum is cut', async ({ signedIn: app }) => {
    await openFinance(app)
    await expect(app.getByTestId('total')).toBeVisible()
    await app.addStyleTag({
      content:
        '[data-testid=price] *, [data-testid=total] * { font-size: 32px !important; line-height: 44px !important }',
    })
    const cut = await app
      .getByTestId(/^(price|total)$/)
      .evaluateAll(
        rows =>
          rows.flatMap(row => [...row.querySelectorAll('*')]).filter(text => text.scrollWidth > text.clientWidth + 1)
            .length,
      )
    expect(cut).toBe(0)
  })
})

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
