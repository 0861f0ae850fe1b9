/*
 * Builds avatar addresses on the exchange that an account names, encoding user, account and token
 * so that an @ or & in them stays part of the value.
 */
import { getExchangeUrl } from './address'

export function splitAccount(account: string): { user: string; domain?: string } {
  const [user = '', domain] = account.split('@')
  return { user, domain }
}

export const getAvatar = (user: string, domain: string) =>
  getExchangeUrl(domain, `/avatar/${encodeURIComponent(user)}/`)

export function getUploadAvatarUrl(account: string, token: string) {
  const query = `account=${encodeURIComponent(account)}&token=${encodeURIComponent(token)}`
  return getExchangeUrl(splitAccount(account).domain ?? '', `/uploadavatar?${query}`)
}
