import { isDone, lists, type Command } from '@/core/session/types'

/** How much of each kind the company has. */
export interface DomainInfo {
  acc?: number
  gr?: number
  telnumsCount?: number
  crmCount?: number
  simsCount?: number
}

export interface MoreSettings {
  /** Names of the services that the company has. */
  srv?: string[]
  /** Entries of the black list. */
  black?: number
  /** Numbers of other operators. */
  local_gw?: { rsip?: number; fwd?: number; total?: number; limit?: number } | null
  callbackCount?: number
  /** Name of the company's version. */
  tariff?: string
  limitMediaFiles?: { messages?: number }
  error?: unknown
}

/** What analytics knows of the company. */
export interface DomainStat {
  domainCreated?: string
  services?: unknown
  tariff?: { t?: { name?: string } }
  statistic?: unknown
  callRecording?: unknown
  enableRecording?: unknown
  enableRecordingInternal?: unknown
  departaments?: number
  phones?: number
  accounts?: number
}

export type CallsScope = 'all' | 'group' | 'my'

/** How far users and department heads see calls. */
export interface RoleCallSettings {
  user?: { calls?: CallsScope }
  group_head?: { calls?: CallsScope }
}

export interface Crm {
  /** The key; it also names the logo. */
  n: string
  a?: boolean
  t?: string
}

export interface FeedbackData {
  feedbackType: 'feedback'
  message: string
  email?: string
  rating?: number
  partner: string
  version: string
  build: string
  login: string | null
  role?: string
  os: string
  osVersion: string
  device: string
}

export function getDomainInfo(): Command<DomainInfo> {
  return { '': 'domaininfo', compact: true }
}

export function getInfoMoreSettings(): Command<MoreSettings> {
  return { '': 'moresettings', [lists]: ['srv'] }
}

export function domainStat(): Command<DomainStat> {
  return { '': 'domainstat' }
}

export function accessRightsRequest(): Command<{ accessRights?: RoleCallSettings }> {
  return { '': 'accessrights' }
}

export function getCrms(): Command<{ crms?: Crm[] }> {
  return { '': 'crms' }
}

export function sendFeedback(data: FeedbackData): Command<string> {
  return { '': 'sendfeedback', data, [isDone]: ({ response }) => response === 'ok' }
}
