import { readLogin } from '@/core/exchange/address'
import { isQRLink } from '@/core/utils/patterns'

/** Who signs in, and the token that lets them in once. */
export interface QrLogin {
  account: string
  token: string
}

const PARAMETER = /^[^#]*[?&]qrparam=([^?&#|@]+@[^?&#|@]+)\|([A-Za-z0-9]+)\|brimlark$/

/** Reads a sign-in code of an exchange's web page. Anything that isn't exactly one gives nothing. */
export function readQrLogin(text: string): QrLogin | undefined {
  const [, account = '', token = ''] = (isQRLink(text) && PARAMETER.exec(text)) || []
  return readLogin(account) && { account, token }
}
