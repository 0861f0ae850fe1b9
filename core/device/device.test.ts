import { store } from '@/core/store/store'
import { readPhoneBook } from '@/platform/contacts'
import { checkPermission, requestNotifications } from '@/platform/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import { push } from '@/platform/push'
import type { PushMessage } from '@/platform/push/types'
import { isDeviceContactsAvailable, storeDeviceContacts } from './contacts'
import { getPushToken, pushProcess } from './push'

/** Asked for the first time before this file has begun. */
const mockDevice = { name: 'android', apiLevel: 33 }

jest.mock('@/platform/look', () =>
  Object.defineProperty({ ...jest.requireActual('@/platform/look') }, 'platform', { get: () => mockDevice?.name }),
)
jest.mock('@/platform/device', () =>
  Object.defineProperty({ ...jest.requireActual('@/platform/device') }, 'androidApiLevel', {
    get: () => mockDevice?.apiLevel,
  }),
)
jest.mock('@/platform/contacts', () => ({ readPhoneBook: jest.fn() }))
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn(), requestNotifications: jest.fn() }))

const session = () => store.getState().sessionSettings

test.each<[string, boolean, number, PermissionStatus, string]>([
  ['switched off', false, 33, 'granted', ''],
  ['refused', true, 33, 'blocked', ''],
  ['older than the permission', true, 32, 'unavailable', 'token'],
  ['allowed', true, 33, 'granted', 'token'],
])('push %s', async (_case, enabled, apiLevel, status, token) => {
  store.dispatch({ type: 'SESSION_SETTINGS_SET_PUSH_TOKEN', pushToken: '' })
  mockDevice.apiLevel = apiLevel
  jest.mocked(requestNotifications).mockResolvedValue(status)
  jest.spyOn(push, 'getToken').mockResolvedValue('token')
  await getPushToken(enabled)
  expect(session().pushToken).toBe(token)
})

test('a message in front is shown as a notice, an opened one names the missed call', async () => {
  const listeners: Record<string, (message: PushMessage) => void> = {}
  const listen = (event: string) => (listener: (message: PushMessage) => void) => {
    listeners[event] = listener
    return () => {}
  }
  jest.spyOn(push, 'onMessage').mockImplementation(listen('message'))
  jest.spyOn(push, 'onOpened').mockImplementation(listen('opened'))
  jest.spyOn(push, 'onTokenChange').mockReturnValue(() => {})
  const show = jest.spyOn(push, 'showNotice')
  pushProcess()

  listeners.message?.({ data: {} })
  listeners.message?.({ title: 'Missed', body: '900', data: {} })
  expect(show.mock.calls).toEqual([[{ title: 'Missed', body: '900', channelId: 'pomira_push_channel_id' }]])

  listeners.opened?.({ title: 'News', data: { date: 'soon', data_from: '79001234567' } })
  await Promise.resolve()
  expect(session().pushData).toBeNull()
  listeners.opened?.({ data: { date: '2026-01-01T10:00:00Z', data_from: '79001234567' } })
  await Promise.resolve()
  expect(session().pushData).toEqual({ time: '2026-01-01T10:00:00Z', tn: '79001234567' })
})

test.each<[string, PermissionStatus, boolean, boolean]>([
  ['android', 'granted', true, true],
  ['android', 'denied', true, false],
  ['android', 'blocked', false, false],
  ['ios', 'denied', true, true],
  ['ios', 'blocked', false, false],
])('the phone book on %s, %s', async (name, status, isAvailable, isStrictlyAvailable) => {
  mockDevice.name = name
  jest.mocked(checkPermission).mockResolvedValue(status)
  expect([await isDeviceContactsAvailable(), await isDeviceContactsAvailable(true)]).toEqual([
    isAvailable,
    isStrictlyAvailable,
  ])
})

test('the phone book becomes pairs of cut numbers and names, saved only when it has changed', async () => {
  const people = [
    { name: 'Ann', numbers: ['+7 (900) 123-45-67', '8 900 123 45 67', '+44 20 1'] },
    { name: 'Nobody', numbers: [] },
  ]
  jest.mocked(readPhoneBook).mockResolvedValue(people)
  const { contacts } = await storeDeviceContacts()
  expect(contacts).toEqual([
    ['9001234567', 'Ann'],
    ['9001234567', 'Ann'],
    ['+44201', 'Ann'],
  ])

  const saved = store.getState().settings
  await storeDeviceContacts()
  expect(store.getState().settings).toBe(saved)
})
