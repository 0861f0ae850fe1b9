import { createHash, randomBytes } from 'node:crypto'
import type { Person } from './people'

/** Signs somebody in again without the password. It holds over restarts and ends with the password. */
export function tokenOf({ login, password }: Person) {
  return createHash('sha256').update(`${login}:${password}`).digest('hex')
}

const uploadTokens = new Map<string, string>()

/** Lets its owner send one file, or remove one. */
export function makeUploadToken({ login }: Person) {
  const token = randomBytes(16).toString('hex')
  uploadTokens.set(token, login)
  return token
}

export function takeUploadToken(token: string, account: string) {
  const isRight = account !== '' && uploadTokens.get(token) === account.split('@')[0]
  uploadTokens.delete(token)
  return isRight
}

const QR_MINUTES = 5

interface QrToken {
  login: string
  until: number
  used: boolean
}

const qrTokens = new Map<string, QrToken>()

/** The text of a sign-in code, as the web page of the exchange would draw it. */
export function makeQrText({ login }: Person, host: string) {
  const token = randomBytes(8).toString('hex')
  qrTokens.set(token, { login, until: Date.now() + QR_MINUTES * 60_000, used: false })
  return `http://${host}/?qrparam=${login}@${host}|${token}|brimlark`
}

/** Says why a token is no good; each one works once. */
export function takeQrToken({ login }: Person, token: string) {
  const known = qrTokens.get(token)
  if (known?.login !== login) return 'AUTHENTICATION_FAILED'
  if (known.used) return 'ALREADY_USED'
  if (known.until < Date.now()) return 'OUTDATED'
  known.used = true
}
