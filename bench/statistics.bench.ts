import { largeSize, makeCompany } from '../demo-pbx/company/company'
import { signIn } from '../e2e/signIn'
import { drag } from '../e2e/touch'
import { median, print, withStage } from './browser'
import { FRAME_MS, watch } from './frames'

const TIMES = 4

void withStage(
  async ({ url, exchange, openPage }) => {
    const page = await openPage()
    await page.addInitScript({ path: 'bench/watchRanking.js' })
    await page.goto(url)
    await signIn(page, exchange, 'admin')
    const find = (testID: string) => page.getByTestId(testID).filter({ visible: true }).first()
    const choose = async (row: string, choice: string) => {
      await find(row).tap()
      await find(`choice_${choice}`).tap()
      await page.waitForTimeout(1500)
    }

    await find('tab_statistics').tap()
    await find('calls_total').waitFor()
    const start = Date.now()
    await choose('calls_aggregation', 'STATISTIC_ATYPE_MONTH')
    await find('calls_total').waitFor()
    print('a year of 300,000 calls counted and shown', (Date.now() - start - 1500) / 1000, 's')

    const { x, y, width } = (await find('calls_chart').boundingBox()) ?? { x: 0, y: 0, width: 0 }
    const tools = await page.context().newCDPSession(page)
    const alongChart = () => drag(tools, [x + 5, y + 80], [x + width - 5, y + 80], 2000, 500)
    await alongChart()
    print(`Calls chart: frames within ${FRAME_MS} ms`, 95, '% wanted')
    await watch(page, 'a finger held on it moves along', alongChart)

    await find('statistic_EMPLOYEE').tap()
    await find('employee').waitFor()
    await page.evaluate('watchChoices()')
    for (let time = 0; time < TIMES; time++) {
      const [period, direction, measure] = time % 2 ? ['WEEK', 'ALL', 'QUANTITY'] : ['LASTWEEK', 'INCOMING', 'DURATION']
      await choose('statistic_period', `STATISTIC_EMPLOYEE_${period}`)
      await choose('employee_direction', `STATISTIC_EMPLOYEE_DIRECTION_${direction}`)
      await choose('employee_measure', `STATISTIC_EMPLOYEE_${measure}`)
    }
    const times = await page.evaluate<Record<'answers' | 'choices', number[]>>('rankingTimes')
    print('ranking of 5,000 employees painted after its answer', median(times.answers.slice(1)), 'ms', 300)
    print('  after another direction or measure', median(times.choices), 'ms', 100)

    await find('employee').tap()
    await find('swiper-shown').waitFor()
    await page.waitForTimeout(1500)
    print('  cards drawn', await page.getByTestId('employee_card').count(), '', 3)
  },
  makeCompany('pomira', largeSize),
)
