/** Tells whether a value that came over the wire is what it should be. */
export type Check<T> = (value: unknown) => value is T
export type Fields = Record<string, Check<unknown>>
export type Checked<F extends Fields> = { [K in keyof F]: F[K] extends Check<infer T> ? T : never }

export const text: Check<string> = value => typeof value === 'string'
export const number: Check<number> = (value): value is number => typeof value === 'number' && Number.isFinite(value)
export const flag: Check<boolean> = value => typeof value === 'boolean'
/** "2024-05-31T21:00:00.000Z" */
export const utcTime: Check<string> = (value): value is string =>
  text(value) && /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/.test(value)
export const anything: Check<unknown> = (value): value is unknown => value !== undefined
export const anyRecord: Check<Record<string, unknown>> = isRecord

export const textMap: Check<Record<string, string>> = mapOf(text)

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

export function maybe<T>(check: Check<T>): Check<T | undefined> {
  return (value): value is T | undefined => value === undefined || check(value)
}

export function orNull<T>(check: Check<T>): Check<T | null> {
  return (value): value is T | null => value === null || check(value)
}

export function either<A, B>(first: Check<A>, second: Check<B>): Check<A | B> {
  return (value): value is A | B => first(value) || second(value)
}

export function listOf<T>(check: Check<T>): Check<T[]> {
  return (value): value is T[] => Array.isArray(value) && value.every(check)
}

export function oneOf<const T>(...values: T[]): Check<T> {
  return (value): value is T => (values as unknown[]).includes(value)
}

export function record<F extends Fields>(fields: F): Check<Checked<F>> {
  return (value): value is Checked<F> => isRecord(value) && findFault(value, fields) === undefined
}

/** Checks these fields and lets any others through. */
export function atLeast<F extends Fields>(fields: F): Check<Checked<F>> {
  return (value): value is Checked<F> =>
    isRecord(value) && Object.entries(fields).every(([name, check]) => check(value[name]))
}

export function mapOf<T>(check: Check<T>): Check<Record<string, T>> {
  return (value): value is Record<string, T> => isRecord(value) && Object.values(value).every(check)
}

/** The first field that is missing, wrong or unknown; nothing when the record is as it should be. */
export function findFault(value: Record<string, unknown>, fields: Fields): string | undefined {
  const unknown = Object.keys(value).find(name => !Object.hasOwn(fields, name))
  if (unknown !== undefined) return `unknown field "${unknown}"`
  const wrong = Object.entries(fields).find(([name, check]) => !check(value[name]))
  return wrong && `field "${wrong[0]}" is ${JSON.stringify(value[wrong[0]]) ?? 'missing'}`
}
