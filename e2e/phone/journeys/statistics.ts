import { SceneRouter } from '@/core/router'
import { readEmployees } from '@/screens/statistics/employees/employees'
import { find, press, see } from '../phone'

test('from the chart to the card of the busiest employee, and to last month of the numbers', async () => {
  await press('tab_statistics')
  await find('calls_chart')
  await press('calls_direction', 'choice_STATISTIC_CALLS_DIRECTION_INCOMING', 'statistic_EMPLOYEE', 'employee')
  await find('employee_card')
  await press(
    'swiper-close',
    'statistic_PHONES',
    'statistic_period',
    'choice_STATISTIC_EMPLOYEE_LASTMONTH',
    'turn_order',
  )
  await find('number')
})

test('any caller can ask for a direction and numbers, and show the card of one employee', async () => {
  await press('tab_statistics', 'statistic_CALLS')
  await find('calls_chart')
  const setFilter = jest.fn()
  SceneRouter.open('statisticFilter', { callsDirection: 'STATISTIC_CALLS_DIRECTION_ALL', setFilter })
  await press('call_type_STATISTIC_CALLS_DIRECTION_MISSED', 'apply_filter')
  expect(setFilter).toHaveBeenCalledWith('STATISTIC_CALLS_DIRECTION_MISSED', expect.anything())

  const [employee] = readEmployees({ data: { anna: [3, 1] }, n: { anna: 'Anna Meier' } }, '')
  if (!employee) throw new Error('There is nobody to show.')
  const today = new Date()
  SceneRouter.open('statisticCall', {
    employee,
    period: 'STATISTIC_EMPLOYEE_TODAY',
    range: { dateFrom: today, dateTo: today },
    days: { all: 1, working: 1, weekends: 0 },
  })
  await see('Anna Meier')
  await press('swiper-close')
  expect(SceneRouter.currentScene).toBe('statistics')
})
