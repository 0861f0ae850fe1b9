import type { AccountRole } from '@/core/access/types'
import type { Promotion, SignedInAccount } from '@/core/store/slices/login'
import type { Session } from './types'

type Texts = Record<string, string>

/** What the exchange says when it lets somebody in. */
export interface LoginResult extends Omit<
  SignedInAccount,
  'account' | 'ws' | 'role' | 'promotion' | 'recExp' | 'subscribers'
> {
  r?: AccountRole
  alert?: Promotion
  customersubscribers?: Pick<SignedInAccount, 'subscribers'>
  newYearStatistics2021?: { newYearStatistics?: unknown }
  /** Signs in again later, without a password. */
  authtoken?: string
  /** The exchange's own texts: by language, or one set. */
  mc_all?: Record<string, Texts>
  mc?: Texts
}

/** The answer as the state keeps it. */
export const toSignedInAccount = (account: string, ws: Session, result: LoginResult): SignedInAccount => ({
  account,
  ws,
  role: result.r,
  userRole: result.userRole,
  tz: result.tz,
  tzo: result.tzo,
  partner: result.partner,
  ed: result.ed,
  srv: result.srv,
  state: result.partner === 'duskvane' ? result.state : null,
  promotion: result.alert,
  isEmergencyNumEnabled: result.isEmergencyNumEnabled,
  tariffExist: result.tariffExist,
  partnerInfo: result.partnerInfo,
  recExp: result.rec_exp,
  historyVersion: result.historyVersion,
  vue: result.vue,
  plg: result.plg,
  availableLanguages: result.availableLanguages,
  subscribers: result.customersubscribers?.subscribers,
  customSkin: result.customSkin,
  NYStatisticsUrl2022: result.NYStatisticsUrl2022,
  accessRights: result.accessRights,
  notifications: result.notifications,
  rec_exp: result.rec_exp,
})
