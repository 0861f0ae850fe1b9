import { SETTINGS_DEVICE_CONTACTS, SETTINGS_SET_CONTACT_SYNCHRONIZATION_ENABLED } from '@/core/store/actionTypes'
import type { DeviceContacts } from '@/core/store/slices/settings'
import { store } from '@/core/store/store'
import { cutPhone } from '@/core/utils/patterns'
import { BLOCKED, DENIED, GRANTED, LIMITED, permissions } from '@/core/utils/permissions'
import { readPhoneBook } from '@/platform/contacts'
import { platform } from '@/platform/look'
import { checkPermission, requestPermission } from '@/platform/permissions'

/** Whether the phone book can be read, or at least asked for. `strict` counts only what Android has granted already. */
export async function isDeviceContactsAvailable(strict = false): Promise<boolean> {
  const status = await checkPermission(permissions.readContacts)
  if (status === GRANTED || status === LIMITED) return true
  return status === DENIED && (platform === 'ios' || !strict)
}

/** iOS never asks a second time, so each refusal there is for good. */
export async function requestDeviceContactsPermission(
  onGranted: () => void = () => {},
  onRefused: (isBlocked: boolean) => void = () => {},
) {
  const status = await requestPermission(permissions.readContacts)
  if (status === GRANTED || status === LIMITED) onGranted()
  else onRefused(platform === 'ios' || status === BLOCKED)
}

/** So many people are copied before the page gets its turn. */
const AT_ONCE = 500

/** Copies names and numbers of the phone book into the settings; they never leave the device. */
export async function storeDeviceContacts(): Promise<DeviceContacts> {
  const people = await readPhoneBook()
  const contacts: DeviceContacts['contacts'] = []
  for (const [index, { name, numbers }] of people.entries()) {
    if (index % AT_ONCE === AT_ONCE - 1) await new Promise(resolve => setTimeout(resolve))
    for (const number of numbers) contacts.push([cutPhone(number), name])
  }
  const deviceContacts = { contacts, date: Date.now() }
  store.dispatch({ type: SETTINGS_DEVICE_CONTACTS, deviceContacts })
  return deviceContacts
}

export function setContactSynchronizationEnabled(contactSynchronizationEnabled: boolean) {
  store.dispatch({ type: SETTINGS_SET_CONTACT_SYNCHRONIZATION_ENABLED, contactSynchronizationEnabled })
}
