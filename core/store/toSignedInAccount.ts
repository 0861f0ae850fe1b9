import type { Session } from '@/core/exchange/types'
import type { LoginResult } from '@/core/requests/loginResult'
import type { SignedInAccount } from './slices/login'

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
