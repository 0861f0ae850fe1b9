/*
 * Compares the figures of the statistics pages with one another and with the call history, and
 * tries the ways to look at them. Figures are read from the labels of the rows, so one reader
 * serves the calls, the numbers and the ranking. Several tests change the exchange before or
 * during the visit: which calls it keeps, what the company may use, and whether it answers late or
 * with an error. Choices stay in force from one step to the next, so steps can't be moved freely
 * within a test.
 */
import type { Page } from '@playwright/test'
import type { Call } from '../demo-pbx/company/calls'
import { moscow } from '../demo-pbx/company/company'
import { changeVersion } from '../demo-pbx/company/plan'
import { holdAnswers } from './holdAnswers'
import { expect, signIn, test } from './journey'
import { readEvents } from './readEvents'
import { choose } from './steps'
import { find, tap } from './tap'

const openStatistics = (app: Page) => app.getByTestId('tab_statistics').click()

/** What a screen reader says of a row: its title, its figure, then the same of the small line. */
async function readFigures(app: Page, row: string, place = 0) {
  // Titles and figures take turns, so the figures stand at the odd places. A row without a label
  // gives an empty list, which is why callers fall back to 0.
  const words = (await find(app, row).nth(place).getAttribute('aria-label'))?.split(', ') ?? []
  // Drops what follows in brackets and the spaces between digits, no-break ones included:
  // "Входящие, 1 234 (12%), Пропущенные, 56" gives [1234, 56].
  return words.filter((_word, index) => index % 2).map(word => Number(word.replace(/ \(.*/, '').replace(/\s/g, '')))
}

/** "За эту неделю (84 звонка)" */
const countInHistory = async (app: Page) =>
  Number(/\((\d+)/.exec(await find(app, 'history_period').innerText())?.[1] ?? 0)

/**
 * In the second case the company is 14 or 15 hours ahead of the browser, so for more than half of
 * the day the two have different dates. Days counted by the browser's clock would then give other
 * figures than those of the company. The offset is in minutes, negative to the east of UTC.
 */
const clocks = [
  { name: 'on the company clock', clock: moscow, timezoneId: 'Europe/Moscow' },
  {
    name: 'far from the company',
    clock: { timeZone: 'Asia/Vladivostok', offset: -600 },
    timezoneId: 'America/New_York',
  },
]
for (const { name, clock, timezoneId } of clocks) {
  test.describe(name, () => {
    test.use({ clock, timezoneId, viewport: { width: 390, height: 2600 } }) // every row is drawn

    test('chart, table, history, ranking and numbers count the same calls', async ({ signedIn: app }) => {
      await openStatistics(app)
      await choose(app, 'calls_interval', 'STATISTIC_INTERVAL_LASTWEEK')
      await choose(app, 'calls_direction', 'STATISTIC_CALLS_DIRECTION_INCOMING')
      // The first figure includes the second: missed calls are a part of the incoming ones, and
      // the last check of this test relies on it.
      const [incoming = 0, missed = 0] = await readFigures(app, 'calls_total')
      expect(missed).toBeGreaterThan(0)
      // One row for each day of last week, at places 0 to 6. The sum of their first figures must
      // give the incoming calls of the total row, and the sum of their second figures the missed
      // ones.
      const days = await Promise.all([...Array(7).keys()].map(day => readFigures(app, 'calls_period', day)))
      expect([0, 1].map(place => days.reduce((sum, day) => sum + (day[place] ?? 0), 0))).toEqual([incoming, missed])

      // tap presses the first row it finds, which is the row at place 0, so the history has to
      // show the count of that same day.
      const [newest = 0] = days[0] ?? []
      await tap(find(app, 'calls_period'), find(app, 'history_period'))
      // The heading can be there before its count is. Until then countInHistory gives 0 or an
      // older number, so it is asked again and again.
      await expect.poll(() => countInHistory(app)).toBe(newest)
      await openStatistics(app)
      await tap(find(app, 'calls_total'), find(app, 'history_period'))
      await expect.poll(() => countInHistory(app)).toBe(incoming)

      await openStatistics(app)
      await find(app, 'statistic_PHONES').click()
      await choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTWEEK')
      await expect.poll(() => readFigures(app, 'numbers_total')).toEqual([incoming, missed])

      await find(app, 'statistic_EMPLOYEE').click()
      await choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTWEEK')
      await choose(app, 'employee_direction', 'STATISTIC_EMPLOYEE_DIRECTION_INCOMING')
      // The total row leaves out the calls gathered under "Другие", which is the last row if it is
      // there. With a total of 40 and a last row "Другие, 5" this gives 45.
      const countAnswered = async () => {
        const [all = 0] = await readFigures(app, 'all_employees')
        const others = (await find(app, 'employee').last().getAttribute('aria-label'))?.split(', ') ?? []
        return all + (others[0] === 'Другие' ? Number(others[1]) : 0)
      }
      // The ranking counts answered calls only: 84 incoming calls with 14 missed make 70.
      await expect.poll(countAnswered).toBe(incoming - missed)
    })
  })
}

test('a finger, a mouse or the arrow keys look at the bars', async ({ signedIn: app }) => {
  await openStatistics(app)
  const counts = find(app, 'bar_counts')
  const chart = find(app, 'calls_chart')
  await choose(app, 'calls_interval', 'STATISTIC_INTERVAL_LASTWEEK') // another chart takes the place of the first
  await expect(chart).toBeVisible()
  // Measured only now, since the points below have to lie on the chart that stays.
  const { x, y, width } = (await chart.boundingBox()) ?? { x: 0, y: 0, width: 0 }
  // The middle of a bar, for seven bars of equal width: on a chart 350 wide, bar 2 is 125 from the
  // left edge. Fractions such as 0.3 lie between two middles.
  const placeOf = (bar: number): [number, number] => [x + ((bar + 0.5) * width) / 7, y + 60]

  // Playwright's own touchscreen can only tap, so a finger that stays down and moves is sent
  // through the DevTools protocol, which takes no points with touchEnd.
  const tools = await app.context().newCDPSession(app)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', [x, y]: [number, number]) =>
    tools.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] })
  await readEvents(app)
  await touch('touchStart', placeOf(0))
  await expect(counts).toContainText(/^Понедельник/)
  // Moves straight up on the first bar. The chart has to keep the gesture to itself, and the pause
  // after it gives a scroll the time to show.
  for (const up of [5, 15, 30, 50]) await touch('touchMove', [placeOf(0)[0], placeOf(0)[1] - up])
  await app.waitForTimeout(200)
  expect((await chart.boundingBox())?.y, 'nothing scrolls').toBe(y)
  for (const bar of [0.3, 0.6, 1, 1.5, 2]) await touch('touchMove', placeOf(bar))
  await expect(counts).toContainText(/^Среда/)
  await touch('touchEnd', placeOf(2))
  await expect(counts).toHaveCount(0)
  // One touch is told once, however many bars the finger passes.
  expect(await readEvents(app)).toEqual(['[stat calls] touch graph', 'visible_touch', 'toch_stat all'])

  await app.mouse.move(...placeOf(1))
  await app.mouse.down()
  await expect(counts).toContainText(/^Вторник/)
  await app.mouse.move(...placeOf(2), { steps: 5 })
  await expect(counts).toContainText(/^Среда/)
  await app.mouse.up()
  await expect(counts).toHaveCount(0)

  // No bar is chosen after the mouse has let go, so the left arrow begins at the end of the week,
  // with Sunday.
  await chart.press('ArrowLeft')
  await expect(counts).toContainText(/^Воскресенье/)
  await expect(chart).toHaveAttribute('aria-valuetext', /^Воскресенье.*: Входящие \d+, Пропущенные \d+, Исходящие \d+$/)
})

test('the ranking leads to a card for each employee', async ({ signedIn: app, exchange }) => {
  const { people, calls } = exchange.company
  // Set before the statistics are opened. Besides the faxes, only the calls of the first two
  // people remain, so the cards are these two and "Другие".
  calls.keeps = ({ person, side }) => side === 'fax' || people.slice(0, 2).includes(person)
  await openStatistics(app)
  await find(app, 'statistic_EMPLOYEE').click()
  await choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTMONTH') // this week has hardly begun on Mondays
  await readEvents(app)
  await choose(app, 'employee_measure', 'STATISTIC_EMPLOYEE_DURATION')
  await expect(find(app, 'employee').first()).toContainText(/\d:\d\d/)
  await choose(app, 'employee_direction', 'STATISTIC_EMPLOYEE_DIRECTION_OUTGOING')
  expect(await readEvents(app)).toEqual([
    'f_staff_stat_comp_open',
    'f_staff_stat_comp duration',
    '[stat employees] change comparison duration',
    'f_staff_stat_type_open',
    'f_staff_stat_type out',
    '[stat employees] change call type out',
  ])

  // Noted before a card covers the ranking. The cards have to follow the order of the rows, and
  // the first line of a row must be found on its card.
  const [first = '', second = ''] = await find(app, 'employee').allInnerTexts()
  const card = app.getByTestId('swiper-shown')
  await tap(find(app, 'employee'), card)
  await expect(card).toContainText(first.split('\n')[0] ?? '')
  await app.keyboard.press('ArrowRight')
  await expect(card).toContainText(second.split('\n')[0] ?? '')
  // The three settings chosen in the ranking go along to the cards. An arrow key is told first,
  // then the next card in the same words as the first one.
  expect(await readEvents(app)).toEqual([
    'screen_StatisticCard out duration last_month',
    'StatisticCard open out duration',
    'next_stat_card',
    '[stat employees] card_next',
    'screen_StatisticCard out duration last_month',
    'StatisticCard open out duration',
  ])

  await card.getByTestId('workday').click()
  await app.getByRole('button', { name: '8 часов' }).click()
  await expect(card).toContainText('(8')
  await app.keyboard.press('ArrowRight')
  await expect(card).toContainText('Другие')
  await app.keyboard.press('ArrowRight')
  await expect(card).toContainText('Другие') // the last one
})

test('numbers are chosen, sorted, and counted for any days', async ({ signedIn: app, exchange }) => {
  await openStatistics(app)
  await find(app, 'statistic_PHONES').click()
  const numbers = find(app, 'number')
  await choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_LASTMONTH')
  await expect(numbers).not.toHaveCount(0)
  // The list begins with the largest count, so once the order is turned its first row must show
  // less than this.
  const [most = 0] = await readFigures(app, 'number')
  await find(app, 'turn_order').click()
  await expect.poll(async () => (await readFigures(app, 'number'))[0]).toBeLessThan(most)

  await tap(find(app, 'choose_numbers'), find(app, 'number_74990000100'))
  // Empties the list in place: the exchange goes on adding to this same array, and a new one would
  // stay empty.
  exchange.control.received.length = 0
  for (const number of ['74990000100', '74990000101', '74990000102']) await find(app, `number_${number}`).click()
  await find(app, 'back').last().click() // the page below may not be hidden yet
  // The three rows show that the answer has come, so the request is on the list by now. There must
  // be just one for all three numbers, not one for each press.
  await expect(numbers).toHaveCount(3)
  const asked = exchange.control.received.filter(command => command[''] === 'getstat')
  expect(asked.map(({ via }) => via)).toEqual([['74990000100', '74990000101', '74990000102']])

  await choose(app, 'statistic_period', 'STATISTIC_EMPLOYEE_CUSTOM_PERIOD_link')
  const yesterday = new Date(Date.now() - 86_400_000)
  // Months count from 0 in a Date, hence the 1: the fifth of March is day_3_5.
  await find(app, `day_${yesterday.getMonth() + 1}_${yesterday.getDate()}`).click()
  await find(app, 'show_calls').click()
  // The space after the day keeps 1 from matching 12.
  await expect(find(app, 'statistic_period')).toContainText(`Произвольный период${yesterday.getDate()} `)
})

test('a company without calls sees the first one as soon as it comes back', async ({ app, exchange }) => {
  // Has to be set before anyone signs in, so this test takes the bare app and signs in itself.
  exchange.company.calls.keeps = () => false
  await signIn(app, exchange, 'user')
  await openStatistics(app)
  const notice = app.getByText('Сделайте или примите первый звонок').filter({ visible: true })
  await expect(notice).toBeVisible()
  // From here on there are calls to show. Going to another tab and back must be enough to see
  // them, without loading the page again.
  exchange.company.calls.keeps = (call: Call) => call.type === 'missed'
  await app.getByTestId('tab_history').click()
  await openStatistics(app)
  await expect(find(app, 'calls_total')).toBeVisible()
  await expect(find(app, 'statistic_CALLS')).toHaveCount(0) // the only view that this role may see
})

test.describe('where statistics are not offered', () => {
  test.use({ partner: 'harvik' })
  for (const [plan, words] of [
    ['Лайт', 'Лайт'],
    ['Индивидуальная', 'по телефону'],
  ] as const) {
    test(`a company on "${plan}" reads how it gets them`, async ({ app, exchange }) => {
      // Plan and services are changed before signing in, so the app never sees this company with
      // analytics.
      changeVersion(exchange.company, plan)
      exchange.company.services = exchange.company.services.filter(service => service !== 'analytics')
      await signIn(app, exchange, 'admin')
      await openStatistics(app)
      await expect(find(app, 'no_statistics')).toContainText(words)
      if (plan === 'Индивидуальная') await expect(app.getByRole('link', { name: '+78000000100' })).toBeVisible()
    })
  }
})

test('each view shows its figures as soon as they are there', async ({ signedIn: app, exchange }) => {
  await expect(find(app, 'today_all')).toBeVisible()
  await app.clock.install()
  // Holds back only the answer about accounts. The calls view must not suffer from it, neither at
  // once nor after the ranking has given up waiting.
  const late = holdAnswers(exchange, 'getstat', { type: 'accounts' })
  await openStatistics(app)
  await late.asked
  await expect(find(app, 'calls_total')).toBeVisible()
  await app.clock.runFor(25_500)
  await expect(find(app, 'calls_total')).toBeVisible()
  await find(app, 'statistic_EMPLOYEE').click()
  await expect(find(app, 'try_again')).toBeVisible()
  await find(app, 'statistic_CALLS').click()
  await expect(find(app, 'calls_total')).toBeVisible()
  await find(app, 'statistic_EMPLOYEE').click()
  // The answer comes after the ranking has offered to try again, and must still fill it without a
  // press.
  late.release()
  await expect(find(app, 'all_employees')).toBeVisible()
})

test('silence, a late answer, a refusal, no connection, and back', async ({ signedIn: app, exchange }) => {
  await expect(find(app, 'today_all')).toBeVisible()
  await app.clock.install()
  const late = holdAnswers(exchange, 'historyexists')
  await openStatistics(app)
  // Time may pass only once the question has been asked, or the wait for its answer would not have
  // begun.
  await late.asked
  await app.clock.runFor(25_500)
  await expect(find(app, 'try_again')).toBeVisible()
  late.release()
  await expect(find(app, 'calls_total')).toBeVisible()
  await app.clock.resume()

  // Only the next request is refused, so the press on try_again gets a real answer.
  exchange.control.add({ command: 'getstat', reply: { error: 'BUSY' }, times: 1 })
  await choose(app, 'calls_aggregation', 'STATISTIC_ATYPE_MONTH')
  await find(app, 'try_again').click()
  await expect(find(app, 'calls_total')).toBeVisible()

  await app.context().setOffline(true)
  await choose(app, 'calls_aggregation', 'STATISTIC_ATYPE_DAY')
  await expect(find(app, 'try_again')).toBeVisible()
  // Nobody presses try_again here: the figures have to come by themselves with the connection.
  await app.context().setOffline(false)
  await expect(find(app, 'calls_total')).toBeVisible()
})
