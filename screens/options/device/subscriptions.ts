import type { Ask } from '@/core/exchange/types'
import { byEntry, byField, isMissing, mergeVersions, type Versions } from '@/core/form/merge'
import { getMissedCalls, setMissedCalls } from '@/core/requests/push'
import type { Kind } from './Subscription'

/** The departments, by their ids, and the numbers whose missed calls the user hears of. */
export type Choice = Readonly<Record<Kind, readonly string[]>>

export const NOTHING: Choice = { groups: [], telnums: [] }

export const mergeChoices = byField<Choice>({ parts: { groups: byEntry(String), telnums: byEntry(String) } })

/** The user may have chosen others on another device meanwhile. */
export async function saveChoice(ask: Ask, versions: Versions<Choice>) {
  const [opened] = versions
  const newest = await ask(getMissedCalls())
  if (!newest.ok) return newest
  const { groups, telnums } = newest.data
  const isLost = isMissing(opened.groups, groups) || isMissing(opened.telnums, telnums)
  if (isLost) return { ok: false, reason: 'refused' } as const
  return ask(setMissedCalls(mergeVersions(mergeChoices, versions, { ...NOTHING, ...newest.data })))
}
