import type { Page } from '@playwright/test'
import { monthStart } from '../demo-pbx/company/clock'
import { moscow } from '../demo-pbx/company/company'
import { expect, signIn, test } from './journey'
import { find, tap } from './tap'

const open = (app: Page, row: string, next: string) => tap(find(app, row), find(app, next))

/** "За эту неделю (84 звонка)" */
const countCalls = async (app: Page) => Number(/\((\d+)/.exec(await find(app, 'history_period').innerText())?.[1] ?? 0)

const filters: [name: string, choose: (app: Page) => Promise<void>][] = [
  ['missed calls', app => find(app, 'call_type_missed').click()],
  ['emotional calls', app => find(app, 'only_emotion').click()],
  ['favourite calls', app => find(app, 'only_favorite').click()],
  [
    'calls to one number',
    async app => {
      await open(app, 'choose_numbers', 'number_74990000100')
      await find(app, 'number_74990000100').click()
      await find(app, 'back').last().click() // the page below may not be hidden yet
    },
  ],
]
for (const [name, choose] of filters) {
  test(`only ${name}, until the filter is reset`, async ({ inHistory: app }) => {
    await expect(find(app, 'call').first()).toBeVisible()
    const all = await countCalls(app)
    await open(app, 'history_filters', 'apply_filter')
    await choose(app)
    await find(app, 'apply_filter').click()
    await expect.poll(() => countCalls(app)).toBeLessThan(all)

    await open(app, 'history_filters', 'reset_filter')
    await find(app, 'reset_filter').click()
    await expect(find(app, 'reset_filter')).toBeDisabled()
    await find(app, 'apply_filter').click()
    await expect.poll(() => countCalls(app)).toBe(all)
  })
}

test('the calls of one department', async ({ inHistory: app, exchange }) => {
  const [department] = exchange.company.departments
  await find(app, 'history_INTERNAL').click()
  await expect(find(app, 'call').first()).toBeVisible()
  const all = await countCalls(app)

  await open(app, 'history_filters', 'apply_filter')
  await open(app, 'choose_department', `department_${department?.id}`)
  await find(app, 'search').fill(department?.name ?? '')
  await find(app, 'search').press('Enter')
  await expect(find(app, 'department_')).toHaveCount(0)
  await find(app, `department_${department?.id}`).click()
  await find(app, 'back').last().click() // the page below may not be hidden yet
  await find(app, 'apply_filter').click()
  await expect(find(app, 'history_filters')).toContainText(department?.name ?? '')
  await expect.poll(() => countCalls(app)).toBeLessThan(all)
  await expect(find(app, 'history_filters')).toBeFocused()
})

test('a named list is made, changed and deleted; the filter follows it', async ({ inHistory: app, exchange }) => {
  const lists = () => [...exchange.company.namedFilters.values()]
  const save = find(app, 'save_list')
  await open(app, 'history_filters', 'apply_filter')
  await open(app, 'choose_numbers', 'create_list')
  await find(app, 'number_74990000100').click()
  await expect(find(app, 'create_list')).toBeDisabled()
  await find(app, 'number_74990000104').click()
  await find(app, 'create_list').click()

  await save.click()
  await expect(app.getByText('Введите название списка.')).toBeVisible()
  await find(app, 'list_name').fill('Опт')
  exchange.control.add({ command: 'addnamedfilter', reply: { error: 'FORBIDDEN' }, delayMs: 500, times: 1 })
  await save.click()
  await expect(save).toHaveAttribute('aria-busy', 'true')
  await app.getByTestId('popup_action2').click() // refused: everything is still there for another try
  await expect(app.getByRole('radio', { name: 'Опт' })).toBeChecked()
  expect(lists().at(-1)).toEqual({ name: 'Опт', items: ['74990000100', '74990000104'] })

  await open(app, 'lists', 'edit_list')
  await app.getByRole('button', { name: 'Опт' }).click()
  await find(app, 'list_name').fill('Розница')
  await find(app, 'number_74990000105').click()
  await save.click()
  await expect(app.getByRole('radio', { name: 'Розница' })).toBeChecked()
  await expect(find(app, 'number_74990000105')).toBeChecked()

  await open(app, 'lists', 'edit_list')
  await app.getByRole('button', { name: 'Розница' }).click()
  await find(app, 'delete_list').click()
  await expect(find(app, 'all_numbers')).toBeChecked()
  await expect(app.getByRole('radio', { name: 'Розница' })).toHaveCount(0)
  expect(lists()).toHaveLength(1)
})

test('any days become the period', async ({ inHistory: app }) => {
  const lastDay = new Date(Date.parse(monthStart(0, moscow.offset)) - 1)
  const day = lastDay.toLocaleString('ru', { day: 'numeric', month: 'long', timeZone: 'Europe/Moscow' })

  await open(app, 'history_period', 'choice_last_month')
  await find(app, 'choice_last_month').click() // a day beside a single one, as this week is on Mondays, would join it
  await open(app, 'history_period', 'choice_custom_link')
  await open(app, 'choice_custom_link', 'show_calls')
  await find(app, `day_${lastDay.getUTCMonth() + 1}_${lastDay.getUTCDate()}`).click()
  await find(app, 'show_calls').click()
  await expect(find(app, 'history_period')).toContainText(day)
  await expect(find(app, 'call').first()).toBeVisible()
  await expect(find(app, 'calls').getByRole('heading', { name: day })).toBeVisible()
})

test('offers once to show the names of the phone book', async ({ app, exchange }) => {
  const layPhoneBook = (number: string) =>
    app.evaluate(phoneBook => void Object.assign(globalThis, { phoneBook }), [{ name: 'Тётя Валя', numbers: [number] }])
  const offer = find(app, 'show_contacts')

  await layPhoneBook('')
  await signIn(app, exchange, 'admin')
  await find(app, 'tab_history').click()
  await expect(offer).toBeInViewport()
  const [, number = ''] = /(\+\S+ \S+ \S+)/.exec(await find(app, 'call').first().innerText()) ?? []
  await layPhoneBook(number)
  await offer.click()
  await expect(find(app, 'call').first()).toContainText('Тётя Валя')

  await app.addInitScript(() => void Object.assign(globalThis, { phoneBook: [] }))
  await app.reload()
  await find(app, 'tab_history').click()
  await expect(find(app, 'call').first()).toBeVisible()
  await expect(offer).toHaveCount(0)
})
