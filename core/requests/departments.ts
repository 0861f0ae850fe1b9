import type { AccountRole } from '@/core/config/accountRole'
import { byTrue } from '@/core/exchange/done'
import {
  byKey,
  either,
  exactly,
  extra,
  flag,
  list,
  maybe,
  number,
  or,
  readOnly,
  record,
  text,
  word,
  type Of,
} from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'
import { algorithms, allowance } from './employees'

/** How calls are shared: see the texts of each key in the department screens. */
export type Distribution = 'ALL' | 'EVENLY' | 'BYORDER' | 'WATERFALL' | 'NOBODY'

const summary = record(
  { id: text, n: or(text, '') },
  {
    /** Members, and those of them who take calls. */
    m: number,
    cm: number,
    co: word<Distribution>(),
  },
)
export type GroupSummary = Of<typeof summary>

/** In place of the list when the company's version has no departments. */
const restricted = record({ lightRestrictGroup: exactly(true) }, { tariff: text })

/** What callers who wait long are offered. */
export interface GroupAdvancedOptions {
  /** They are offered anything at all. */
  st?: boolean | null
  /** Their place in the queue. */
  queue?: boolean | null
  /** To leave a message, or to be called back. */
  cb?: boolean | null
  /** Storage name and display name of the waiting message and of the callback message. */
  media?: string | null
  median?: string | null
  cbmedia?: string | null
  cbmedian?: string | null
}

const patience = record(
  {},
  { st: flag, queue: flag, cb: flag, media: text, median: text, cbmedia: text, cbmedian: text },
)

const about = { n: text, j: text, userRole: word<AccountRole>() }

/** The exchange names a member's login in two ways. Only that goes back. */
const member = readOnly(
  either(record({ id: text }, { '': text, ...about }), record({ '': text }, { id: text, ...about })),
)
export type GroupMemberRecord = Of<typeof member>

const department = record(
  { id: text, n: or(text, '') },
  {
    ext: text,
    co: word<Distribution>(),
    /** Seconds that one member rings. */
    cd: number,
    /** Seconds until a call counts as unanswered, and where it goes then. */
    tm: number,
    tmd: text,
    /** Storage name and display name of the voicemail message. */
    vm: text,
    vmn: text,
    adv: patience,
    m: list(member),
    /** Members who take calls, in their order. */
    cm: list(member),
    algorithms: extra(algorithms),
    isManager: extra(flag),
  },
)
export type GroupInfo = Of<typeof department>

/** What an editor sends: members are named by their logins. */
export interface GroupFields {
  id?: string
  n?: string
  ext?: string
  co?: Distribution
  cd?: number
  tm?: number
  tmd?: string
  vm?: string | null
  vmn?: string | null
  adv?: GroupAdvancedOptions
  m?: string[]
  cm?: string[]
}

const companyGroups = record({ groups: readOnly(either(restricted, list(summary))) }, {})

export const getGroups = () => ({ '': 'groups', compact: true, [reply]: companyGroups }) satisfies Command

/** The departments of an answer; none where the company's version has none. */
export const listGroups = (answer: Of<typeof companyGroups> | undefined): GroupSummary[] =>
  !answer || 'lightRestrictGroup' in answer.groups ? [] : answer.groups

/** No `group` when there is none any more. */
export const getGroupInfo = (id: string) =>
  ({
    '': 'groupinfo',
    compact: true,
    id,
    [reply]: record({ group: maybe(department) }, {}),
  }) satisfies Command

export const updateGroup = (fields: GroupFields = {}): Command => ({
  '': 'setgroupinfo',
  ...fields,
  compact: true,
  [isDone]: byTrue,
})

export const addGroup = (fields: GroupFields = {}): Command => ({
  '': 'addgroup',
  ...fields,
  compact: true,
  [isDone]: byTrue,
})

export const deleteGroup = (id: string): Command => ({ '': 'deletegroup', id, [isDone]: byTrue })

export const canAddNewGroup = () => ({ '': 'canaddgroup', compact: true, [reply]: allowance }) satisfies Command

/** Names of the departments by their ids. */
export const getPhoneGroups = () =>
  ({ '': 'groupnames', [reply]: record({ groups: readOnly(byKey(text)) }, {}) }) satisfies Command
