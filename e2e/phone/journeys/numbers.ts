import { exchange, press, type } from '../phone'

test('a number gets a name, other hours and a message for the night', async () => {
  const number = exchange.company.numbers.find(one => one.number === '74990000103')
  await press('tab_settings', 'settings_phones', 'phone_74990000103', 'phone_edit')
  await type('phone_name', ' 2')
  await press('work_time', 'day_Fri', 'back', 'path_other', 'route_kind', 'choice_hangup', 'back', 'save')
  expect(number).toMatchObject({
    name: 'Website 2',
    routing: { schedule: { Fri: 'holiday', Sat: 'holiday' }, other: { type: 'hangup', greeting: 'greeting_offtime' } },
  })
})
