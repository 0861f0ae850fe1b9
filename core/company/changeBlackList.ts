import type { CommandName } from '@/core/exchange/commandNames'
import { asItCame } from '@/core/exchange/kinds'
import type { Ask } from '@/core/exchange/types'
import { byField, byKey, decision, isMissing, mergeVersions, type Merge, type Versions } from '@/core/form/merge'
import { getBlackList, setBlackList, type BlackListEntries, type BlackListSettings } from '@/core/requests/history'

/** Commands whose answers hold the black list, or count it. */
export const blackListChanges: readonly CommandName[] = ['getblacklist', 'moresettings']

export interface BlackList {
  settings: BlackListSettings
  telnums: BlackListEntries
}

/** The list as it is shown. */
export const readBlackList = ({ settings, telnums = {} }: Partial<BlackList>): BlackList => ({
  settings: { ...settings, blockAnonyms: !!settings?.blockAnonyms },
  telnums,
})

/** Whoever bars a number without a reason takes nothing away from the one that somebody else has given. */
const mergeReason: Merge<string> = (mine, opened = '', newest) => decision(mine, opened, newest)

export const mergeBlackList = byField<BlackList>({ parts: { settings: byField(), telnums: byKey(mergeReason) } })

/** The exchange only takes a whole list, so it is read again: others may have changed it since it was opened. */
export async function changeBlackList(ask: Ask, versions: Versions<BlackList>) {
  const [opened] = versions
  const newest = await ask(getBlackList())
  if (!newest.ok) return newest
  const { settings = opened.settings, telnums } = newest.data
  if (isMissing(opened.telnums, telnums)) return { ok: false, reason: 'refused' } as const
  const held = { settings: asItCame(settings), telnums: asItCame(telnums ?? {}) }
  return ask(setBlackList(mergeVersions(mergeBlackList, versions, held)))
}
