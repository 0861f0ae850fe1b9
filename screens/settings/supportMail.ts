/*
 * Builds a mailto link whose subject names the app and whose body lists the version, account, role
 * and device.
 */
import { userRightsKeyFullKey } from '@/core/access/roles'
import type { AccountRole } from '@/core/config/accountRole'
import { PARTNER } from '@/core/config/constants'
import { store } from '@/core/store/store'
import { appName, readDeviceFacts } from '@/platform/device'
import { isIos } from '@/platform/look'
import { formatPhrase } from '@/texts/table'

/** A link that begins a mail to support, which already tells what support would ask first. */
export async function getSupportMail(address: string, role: AccountRole) {
  // An empty app name falls back to the partner's.
  const subject = formatPhrase('SUPPORT_EMAIL_SUBJECT', appName || PARTNER)
  const body = await getSupportEmailBody(role)
  // Both parts are encoded, since a raw & would end the field early and line breaks have no place
  // in a link.
  return `mailto:${address}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
}

async function getSupportEmailBody(role: AccountRole) {
  const device = await readDeviceFacts()
  // The empty entry added after these yields one more blank line at the end of the block.
  const lines = [
    `${device.version}, ${device.buildNumber}`,
    `${store.getState().auth.account}, ${userRightsKeyFullKey[role]}`,
    `${isIos ? 'ios' : 'android'}, ${device.systemVersion}`,
    `${device.brand} ${device.model}`,
  ]
  // The user writes above them.
  return [...lines, ''].map(line => `\r\n\t\t${line}`).join('')
}
