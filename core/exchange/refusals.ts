import { isRecord } from './frames'

/** The exchange takes no calls from the address that this device has. */
export const FORBIDDEN = 'FORBIDDEN'
export const AUTHENTICATION_FAILED = 'AUTHENTICATION_FAILED'
/** Our own code: the exchange has said nothing for 25 s. */
export const NO_ANSWER = 'REQUEST_TIMEOUT'

/** The exchange refuses with a code, or with a record that also names whom to call. */
export const toCode = (error: unknown) => String((isRecord(error) ? error.error : error) ?? '')

/** The exchange doesn't know this password or token, and never will. Every other refusal may pass. */
export const areCredentialsRefused = (error: unknown) =>
  [AUTHENTICATION_FAILED, 'WRONG_PASS_LOGIN'].includes(toCode(error))
