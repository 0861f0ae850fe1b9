import { findTouched, keepNewest } from '@/core/form/keepNewest'
import { asItCame } from '@/core/session/kinds'
import { mergeMembers } from '../members/mergeMembers'
import type { GroupValues } from './groupValues'

/** The storage name and the display name of one file: whoever changes one has chosen both. */
const files = [
  ['vm', 'vmn'],
  ['media', 'median'],
  ['cbmedia', 'cbmedian'],
]

function merge<Values extends object>(mine: Values, opened: Values, newest: Values): Values {
  const touched = findTouched(mine, opened)
  const chosen = files.filter(names => names.some(name => touched.includes(name as keyof Values))).flat()
  return keepNewest(mine, opened, newest, [...touched, ...(chosen as (keyof Values)[])])
}

/** What to save of a department: the user's own changes, laid over what somebody else has made of it meanwhile. */
export function mergeGroup(mine: GroupValues, opened: GroupValues, newest: GroupValues): GroupValues {
  const merged = merge(mine, opened, newest)
  const isSameTeam = merged.members === newest.members
  return {
    ...merged,
    timeout: merge(mine.timeout, opened.timeout, newest.timeout),
    adv: merge(mine.adv, opened.adv, asItCame(newest.adv)),
    members: isSameTeam ? newest.members : mergeMembers(mine.members, opened.members, newest.members),
  }
}
