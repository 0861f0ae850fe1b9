import type { AccountRole } from '@/core/access/types'
import type { Command } from '@/core/session/types'
import type { CanAddResult } from './employees'

/** How calls are shared: see the texts of each key in the department screens. */
export type Distribution = 'ALL' | 'EVENLY' | 'BYORDER' | 'WATERFALL' | 'NOBODY'

export interface GroupSummary {
  id: string
  n: string
  /** Members, and those of them who take calls. */
  m?: number
  cm?: number
  co?: Distribution
}

/** In place of the list when the company's version has no departments. */
export interface GroupsRestricted {
  lightRestrictGroup: true
  tariff?: string
}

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

interface GroupSettings {
  n: string
  ext?: string
  co?: Distribution
  /** Seconds that one member rings. */
  cd?: number
  /** Seconds until a call counts as unanswered, and where it goes then. */
  tm?: number
  tmd?: string
  /** Storage name and display name of the voicemail message. */
  vm?: string | null
  vmn?: string | null
  adv?: GroupAdvancedOptions
}

/** A member in the exchange's own form: the login stands under `id` or the empty key. */
export interface GroupMemberRecord {
  '': string
  id?: string
  n?: string
  j?: string
  userRole?: AccountRole
}

export interface GroupInfo extends GroupSettings {
  id: string
  tmdf?: string
  m?: GroupMemberRecord[]
  /** Members who take calls, in their order. */
  cm?: GroupMemberRecord[]
  algorithms?: CanAddResult['algorithms']
  isManager?: boolean
}

/** What an editor sends: members are named by their logins. */
export interface GroupFields extends Partial<GroupSettings> {
  id?: string
  m?: string[]
  cm?: string[]
}

export interface GroupSaved {
  error?: string | string[]
}

export function getGroups(): Command<{ groups?: GroupSummary[] | GroupsRestricted }> {
  return { '': 'groups', compact: true }
}

/** No `group` when there is none any more. */
export function getGroupInfo(id: string): Command<{ group?: GroupInfo }> {
  return { '': 'groupinfo', compact: true, id }
}

export function updateGroup(fields: GroupFields = {}): Command<GroupSaved> {
  return { '': 'setgroupinfo', ...fields, compact: true }
}

export function addGroup(fields: GroupFields = {}): Command<GroupSaved> {
  return { '': 'addgroup', ...fields, compact: true }
}

export function deleteGroup(id: string): Command<{ error?: unknown } | undefined> {
  return { '': 'deletegroup', id }
}

export function canAddNewGroup(): Command<CanAddResult> {
  return { '': 'canaddgroup', compact: true }
}

/** Names of the departments by their ids. */
export function getPhoneGroups(): Command<{ groups?: Record<string, string> }> {
  return { '': 'groupnames' }
}
