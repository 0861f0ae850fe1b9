import { crashLog } from '@/core/analytics/crashLog'
import type { Kind } from './kinds'

const reported = new Set<string>()

/** Tells once of each field that comes odd, and never what was in it. */
function report(source: string, field: string) {
  const place = `${source}: ${field}`
  if (reported.has(place)) return
  reported.add(place)
  crashLog('answer', place)
}

interface Received<Value> {
  /** Null when nothing can be made of it. */
  value: Value | null
  /** Nothing in it had to be left out, but for what never goes back. */
  isWhole: boolean
}

/** The one door for whatever comes from outside: answers, notices, saved state. `source` names it in reports. */
export function receive<Value>(kind: Kind<Value>, given: unknown, source: string): Received<Value> {
  let isWhole = true
  const value = kind(given, (field, isAside) => {
    isWhole &&= !!isAside
    report(source, field)
  })
  return { value, isWhole }
}
