import { fireEvent } from '@testing-library/react-native'
import { Linking, NativeModules } from 'react-native'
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

test('the survey opens inside the app, for the account that is signed in', async () => {
  const data = { type: 'card', title: 'Survey', button: { text: 'Open', action: 'survey' } }
  exchange.company.signIn = { notifications: [{ id: 'survey', data }] }
  await signOut()
  await signIn()
  await press('notification_button')
  const form = await find('web_page')
  expect(form.props.source.uri).toBe(`https://forms.example/survey#login=admin@${exchange.domain}`)

  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const decide = jest.spyOn(NativeModules.RNCWebViewModule, 'shouldStartLoadWithLockIdentifier')
  for (const url of ['https://forms.example/thanks', 'mailto:help@forms.example', 'intent://scan/#Intent;end']) {
    fireEvent(form, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } })
  }
  expect(decide.mock.calls.map(([staysInside]) => staysInside)).toEqual([true, false, false])
  expect(open.mock.calls).toEqual([['mailto:help@forms.example']])
  exchange.company.signIn = undefined
  await press('back')
  await find('tab_dashboard')
})
