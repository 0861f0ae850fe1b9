const HIDDEN = '***'
const SECRET_FIELD = /pass|pwd|token|credential|secret/i
/** Between quotation marks it may hold blanks and signs. */
const SECRET_IN_TEXT = /((?:pass|pwd|token|qrparam)\w*["']?\s*[=:]\s*)("(?:\\.|[^"\\])*"?|'[^']*'?|[^\s"'&,}]+)/gi

/** A text without the passwords and tokens that an address or a piece of JSON in it may carry. */
export const hideSecretsInText = (text: string) => text.replace(SECRET_IN_TEXT, `$1${HIDDEN}`)

function hide(field: string, value: unknown) {
  if (SECRET_FIELD.test(field)) return HIDDEN
  return typeof value === 'string' ? hideSecretsInText(value) : value
}

/** Any value as JSON, without secrets. An error becomes its message. */
export function toSafeJson(value: unknown): string {
  try {
    return JSON.stringify(value instanceof Error ? value.message : value, hide) ?? 'undefined'
  } catch {
    return '"unreadable"' // it holds itself, as a live session does
  }
}

/** A copy of the record without secrets. */
export function hideSecrets(record: Record<string, unknown>): Record<string, unknown> {
  const copy: unknown = JSON.parse(toSafeJson(record))
  return copy && typeof copy === 'object' ? { ...copy } : {}
}
