import { exchange, find, press, signIn, signOut } from '../phone'

test('from the figures of the day to their calls; a notification that fills the screen leads on too', async () => {
  await press('today_all')
  await find('history_period')
  await press('tab_dashboard', 'week_statistics')

  exchange.company.greeting = 'slide'
  await signOut()
  await signIn()
  await press('story_button')
  exchange.company.greeting = undefined
  await find('tab_dashboard')
})
