import { isRecord } from '@/core/exchange/frames'
import { isSame } from '@/core/form/merge'
import type { CustomRoute, IvrMenuItem } from '@/core/requests/numbers'

/**
 * What goes back to the exchange: wherever a record says the same as the one that was read, it says it as that one came.
 * An empty list may have been null, a digit a number.
 */
export function inOldWords<Value>(value: Value, read: unknown, came: unknown): Value
export function inOldWords(value: unknown, read: unknown, came: unknown): unknown {
  if (isSame(value, read)) return came
  if (isRecord(value) && isRecord(read) && isRecord(came)) {
    const fields = Object.entries(value).map(([name, field]) => [name, inOldWords(field, read[name], came[name])])
    return Object.fromEntries(fields)
  }
  if (!Array.isArray(value) || !Array.isArray(read) || !Array.isArray(came)) return value
  const places = new Map(read.map((item, place) => [keyOf(item), place]))
  return value.map((item: unknown) => {
    const place = places.get(keyOf(item)) ?? -1
    return inOldWords(item, read[place], came[place])
  })
}

/** What tells the items of a list apart, whatever else has changed in them. */
function keyOf(item: unknown) {
  const { routeId, Button } = (isRecord(item) ? item : {}) as Partial<CustomRoute & IvrMenuItem>
  return routeId ?? Button ?? JSON.stringify(item)
}
