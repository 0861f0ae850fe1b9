import { anything, list, number, record, text, word, type Of } from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'

/** How much of each kind the company has. */
const domainInfo = record({}, { acc: number, gr: number, telnumsCount: number, crmCount: number, simsCount: number })
export type DomainInfo = Of<typeof domainInfo>

const moreSettings = record(
  {},
  {
    /** Names of the services that the company has. */
    srv: list(text),
    /** Entries of the black list. */
    black: number,
    /** Numbers of other operators. */
    local_gw: record({}, { rsip: number, fwd: number, total: number, limit: number }),
    callbackCount: number,
    /** Name of the company's version. */
    tariff: text,
    limitMediaFiles: record({}, { messages: number }),
  },
)
export type MoreSettings = Of<typeof moreSettings>

/** What analytics knows of the company. */
const companyFacts = record(
  {},
  {
    domainCreated: text,
    services: anything,
    tariff: record({}, { t: record({}, { name: text }) }),
    statistic: anything,
    callRecording: anything,
    enableRecording: anything,
    enableRecordingInternal: anything,
    departaments: number,
    phones: number,
    accounts: number,
  },
)
export type DomainStat = Of<typeof companyFacts>

export type CallsScope = 'all' | 'group' | 'my'

const scope = record({}, { calls: word<CallsScope>() })

/** How far users and department heads see calls. */
const roleCallSettings = record({}, { user: scope, group_head: scope })
export type RoleCallSettings = Of<typeof roleCallSettings>

const crm = record(
  {},
  {
    /** The key; it also names the logo. */
    n: text,
    /** Set while it is in use. */
    a: anything,
    t: text,
  },
)
export type Crm = Of<typeof crm>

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

export const getDomainInfo = () => ({ '': 'domaininfo', compact: true, [reply]: domainInfo }) satisfies Command

export const getInfoMoreSettings = () => ({ '': 'moresettings', [reply]: moreSettings }) satisfies Command

export const domainStat = () => ({ '': 'domainstat', [reply]: companyFacts }) satisfies Command

export const accessRightsRequest = () =>
  ({
    '': 'accessrights',
    [reply]: record({}, { accessRights: roleCallSettings }),
  }) satisfies Command

export const getCrms = () => ({ '': 'crms', [reply]: record({ crms: list(crm) }, {}) }) satisfies Command

export function sendFeedback(data: FeedbackData): Command {
  return { '': 'sendfeedback', data, [isDone]: ({ response }) => response === 'ok' }
}

/** Whether the company rents call statistics. */
export const includeStatistics = (services: readonly string[]): boolean =>
  services.includes('analytics') || services.includes('statistics')
