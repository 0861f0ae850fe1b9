import { find, press } from '../phone'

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
