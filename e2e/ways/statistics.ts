import { changeVersion } from '../../demo-pbx/company/plan'
import { signIn } from '../signIn'
import { find, walk } from '../tap'
import type { Ways } from './way'

const employees = ['tab_statistics', 'statistic_EMPLOYEE', 'employee']
const numbers = ['tab_statistics', 'statistic_PHONES', 'number']

export const statisticWays: Ways = {
  statistics: ['tab_statistics', 'calls_total'],
  'statistics bar': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'calls_chart')
    await find(app, 'calls_chart').press('ArrowLeft')
    await find(app, 'calls_chart').press('ArrowLeft')
  },
  'statistics months': async (app, exchange) => {
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'calls_aggregation', 'choice_STATISTIC_ATYPE_MONTH')
    await find(app, 'choice_STATISTIC_ATYPE_MONTH').click()
    await app.waitForTimeout(1000)
  },
  'statistics employees': employees,
  'statistics employee card': [...employees, 'employee_card'],
  'statistics workday': [...employees, 'workday', /^popup_row_/],
  'statistics numbers': numbers,
  'statistics calendar': [
    ...numbers.slice(0, 2),
    'statistic_period',
    'choice_STATISTIC_EMPLOYEE_CUSTOM_PERIOD_link',
    'show_calls',
  ],
  'statistics loading': async (app, exchange) => {
    exchange.control.add({ command: 'getstat', silent: true })
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'statistic_CALLS')
  },
  'statistics refused': async (app, exchange) => {
    exchange.control.add({ command: 'getstat', reply: { error: 'BUSY' } })
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'try_again')
  },
  'statistics without calls': async (app, exchange) => {
    exchange.company.calls.keeps = ({ type }) => type === 'out'
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'statistic_PHONES', 'numbers_mode')
  },
  'statistics not offered': async (app, exchange) => {
    changeVersion(exchange.company, 'Лайт')
    await signIn(app, exchange, 'admin')
    await walk(app, 'tab_statistics', 'no_statistics')
  },
}
