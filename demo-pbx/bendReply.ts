import type { Bend } from './control'
import { isRecord } from './fields'

/** The reply with one value replaced or left out; the company's own records stay as they are. */
export function bendReply(reply: unknown, { field, to }: Bend): unknown {
  const bent: unknown = structuredClone(reply)
  const names = ['response', ...field.split('.')]
  const last = names.pop() ?? ''
  const owner = names.reduce<unknown>((value, name) => Object(value)[name], bent)
  if (Array.isArray(owner) && to === undefined) owner.splice(Number(last), 1)
  else if (isRecord(owner) && to === undefined) delete owner[last]
  else Object(owner)[last] = to
  return bent
}
