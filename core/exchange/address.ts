import { isOnThisDevice, LOOPBACK } from '@/platform/thisDevice'

/** The user and the exchange that a login names. */
export interface Login {
  user: string
  host: string
}

const LABEL = /^[a-z0-9\u00e0-\u024f\u0430-\u0587\u10d0-\u10ff-]+$/i
const PORT = /^\d{1,5}$/

/** Splits "user@company.example"; nothing when it names no user or no proper host. */
export function readLogin(login: string): Login | undefined {
  const [user, host] = login.split('@')
  return user && host && isHost(host) ? { user, host } : undefined
}

/** A host name with an optional port, and nothing that could lead elsewhere. */
function isHost(host: string) {
  const [, name = '', port] = /^(.*?)(?::([^:\]]*))?$/.exec(host) ?? []
  if (port !== undefined && !PORT.test(port)) return false
  return LOOPBACK.includes(name) || name.split('.').every(label => LABEL.test(label))
}

/** Address of the exchange's session socket. */
export function getUrlWS(host: string) {
  return `ws${secureMark(host)}://${host}/ws/?domain=${host}`
}

/** Address of anything else that the exchange serves: avatars, recordings, uploads, its web interface. */
export function getExchangeUrl(host: string, path: string) {
  return `http${secureMark(host)}://${host}${path}`
}

/** Only an exchange on this very device may do without a certificate. */
const secureMark = (host: string) => (isOnThisDevice(host) ? '' : 's')
