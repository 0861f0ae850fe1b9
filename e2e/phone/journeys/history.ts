import { Platform } from 'react-native'
import { exchange, find, findPage, press, type, wait } from '../phone'
import { system } from '../system'

test('calls are asked for once, however often the tab changes', async () => {
  await press('tab_history')
  await find('call')
  await press('tab_settings', 'tab_history')
  const questions = exchange.control.received.filter(({ '': name }) => name === 'gethistory')
  expect(questions.filter(({ last_call_id }) => !last_call_id)).toHaveLength(1)
})

test('a period, a filter, a card, and a note that outlives an evening in the background', async () => {
  await press('tab_settings', 'settings_themeMode', 'choice_auto', 'save', 'back')

  await press('tab_history', 'history_period', 'choice_this_month', 'history_filters', 'only_emotion', 'apply_filter')
  await press('call', 'card_menu', 'popup_row_Add a note')
  await type('note_text', 'Call back')
  system.puts('background')
  system.turns('dark')
  system.puts('active')
  await wait(1000)
  await type('note_text', ' on Thursday')
  await press('note_save')
  expect([...exchange.company.notes.values()]).toContain('Call back on Thursday')

  await press('swiper-close')
  const { statusBarStyle } = (await findPage('history_period')).props
  expect(statusBarStyle).toBe(Platform.OS === 'ios' ? 'light' : undefined) // Android has a view for it
})
