import { screen } from '@testing-library/react-native'
import { store } from '@/core/store/store'
import { usageAnalytics } from '@/platform/analyticsServices'
import { exchange, find, press, start, wait } from '../phone'
import { notices, system } from '../system'

const LONG_ENOUGH_MS = 3000

async function leaveAndReturn() {
  system.puts('background')
  system.puts('active')
  await wait(LONG_ENOUGH_MS)
}

/** What the phone believes, and what the exchange does. */
const arePushesOn = () => [
  store.getState().settings.pushEnabled,
  [...exchange.company.pushDevices.values()].some(({ enabled }) => enabled),
]

test('the user is asked for notices once, and a second time only after he has taken them away', async () => {
  const late = { delayMs: LONG_ENOUGH_MS / 2, reply: { response: { enabled: false } } }
  exchange.control.add({ command: 'setpushtoken', times: 1, ...late }) // to the registration, which follows the switch
  exchange.control.add({ command: 'setpushtoken', times: 1 })
  await press('tab_settings', 'settings_pushNotifications', 'push_missed')
  await wait(LONG_ENOUGH_MS)
  await leaveAndReturn()
  expect([notices.questions, ...arePushesOn()]).toEqual([1, true, true])

  notices.permission = { granted: false, canAskAgain: true }
  notices.answer = false
  await leaveAndReturn()
  await leaveAndReturn()
  expect([notices.questions, ...arePushesOn()]).toEqual([2, false, false])
})

test('a missed call is told once, and opened once', async () => {
  const data = { date: '2026-01-01T10:00:00Z', data_from: '79001234567' }
  const message = { messageId: '1', notification: { title: 'Missed call', body: '+7 900' }, data }
  await notices.brings(message)
  await wait(0)
  expect(notices.shown).toMatchObject([{ title: 'Missed call' }])

  screen.unmount()
  notices.startsWith(message)
  const report = jest.spyOn(usageAnalytics, 'event')
  start()
  await find('history_period')
  expect(report.mock.calls.filter(([name]) => name === 'push_open')).toHaveLength(1)
})
