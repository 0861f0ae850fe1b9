import { fireEvent } from '@testing-library/react-native'
import { exchange, find, press, see, swipeRight, type } from '../phone'
import { sound } from '../system'

const openEditor = () => press('tab_settings', 'settings_phones', 'phone_74990000101', 'phone_edit')

test('a sound of the company greets the callers of a menu', async () => {
  await openEditor()
  await press('route_greeting', 'greeting_custom', 'greeting_catalog', 'media_a7f3c01e.wav', 'back')
  await see('Uploaded file:\nHoliday greeting.wav')
  await press('back', 'save')
  await find('phone_edit')
  expect(exchange.company.menus.ivr_74990000101?.voice).toBe('a7f3c01e.wav')
})

test('a greeting waits for the end of a call, and its slider can be dragged', async () => {
  const playButton = async () => (await find('player-play')).props.accessibilityLabel
  await openEditor()
  sound.isRefused = true
  await press('route_greeting', 'player-play')
  expect(await playButton()).toMatch(/^Play/)
  sound.isRefused = false
  await press('player-play')
  await swipeRight('player-slider')
  expect(await playButton()).toMatch(/^Pause/)
})

test('a menu below a menu gets a name before it is left', async () => {
  await openEditor()
  await press('ivr_key_2', 'ivr_type', 'choice_ivr')
  fireEvent.changeText(await find('ivr_name'), '')
  await press('back', 'popup_cancel')
  await type('ivr_name', 'Opening hours')
  await press('back', 'save')
  await find('phone_edit')
  expect(exchange.company.menus.ivr_74990000101_2?.Name).toBe('Opening hours')
})
