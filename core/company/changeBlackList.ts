import { getBlackList, setBlackList, type BlackListEntries, type BlackListSettings } from '@/core/requests/history'
import { asItCame } from '@/core/session/kinds'
import type { Ask } from '@/core/session/useLoad'

/** Commands whose answers hold the black list, or count it. */
export const blackListChanges = ['getblacklist', 'moresettings']

interface BlackList {
  settings: BlackListSettings
  telnums: BlackListEntries
}

/** The exchange only takes a whole list, so it is read again: others may have changed it meanwhile. */
export async function changeBlackList(ask: Ask, change: (list: BlackList) => BlackList) {
  const list = await ask(getBlackList())
  if (!list.ok) return list
  const { settings = { blockAnonyms: false }, telnums = {} } = list.data
  return ask(setBlackList(change({ settings: asItCame(settings), telnums: { ...asItCame(telnums) } })))
}
