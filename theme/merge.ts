/** Any part of a record, at any depth. */
export type DeepPartial<T> = T extends object ? { [Key in keyof T]?: DeepPartial<T[Key]> } : T

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Lays changes over a record, nested records field by field. Gives a new record; neither argument is altered. */
export function merge<T extends object>(base: T, changes: DeepPartial<T>): T {
  const merged = { ...base } as Record<string, unknown>
  for (const [key, change] of Object.entries(changes)) {
    const old = merged[key]
    merged[key] = isRecord(old) && isRecord(change) ? merge(old, change) : change
  }
  return merged as T
}
