import type { AccountRole } from '@/core/config/accountRole'
import {
  anything,
  byKey,
  either,
  flag,
  list,
  number,
  record,
  text,
  word,
  wordsByLanguage,
  type Kind,
  type Of,
} from '@/core/exchange/kinds'
import { notification } from './notification'

/** Who to turn to for help, as the partner wants it shown. */
const partnerInfo = record(
  {},
  {
    telnum: text,
    supportEmail: text,
    telnumTech: text,
    supportEmailTech: text,
    telegram: text,
    whatsapp: text,
    helpLink: text,
  },
)
export type PartnerInfo = Of<typeof partnerInfo>

const promotion = record({}, { ttl: text, txt: text, img: text })
export type Promotion = Of<typeof promotion>

const calls = record({}, { calls: anything })

/** Whatever isn't a no is a yes. */
const permission: Kind<boolean> = (value, mended) => flag(value, mended) ?? !!value

const statistics = either(record({}, { numeric: anything, rating: anything, telnums: anything }), permission)

/** What the exchange lets this user see. Without any of it the role decides. */
const accessRights = record(
  {},
  {
    dashboard: anything,
    history: record({}, { external: calls, inner: calls, my: calls }),
    statistics,
    tariff: anything,
  },
)
export type AccessRights = Of<typeof accessRights>

/** What the exchange says when it lets somebody in. It may leave out any of it. */
export const loginResult = record(
  {},
  {
    r: word<AccountRole>(),
    /** Preferred to `r` where both are known. */
    userRole: word<AccountRole>(),
    /** The domain's time zone, and the minutes from its clock to UTC (-180 for UTC+3). */
    tz: text,
    tzo: number,
    partner: text,
    /** Digits of an internal number. */
    ed: number,
    srv: list(text),
    plg: list(text),
    /** "frozen", "blocked" … */
    state: text,
    alert: promotion,
    isEmergencyNumEnabled: anything,
    tariffExist: anything,
    partnerInfo,
    /** Days that recordings are kept. */
    rec_exp: number,
    historyVersion: number,
    vue: anything,
    /** By the digits of a SIM card: the company number linked to it, plain and as people read it. */
    customersubscribers: record({}, { subscribers: byKey(record({}, { abc: text, fabc: text })) }),
    availableLanguages: list(text),
    customSkin: text,
    NYStatisticsUrl2022: text,
    newYearStatistics2021: record({}, { newYearStatistics: anything }),
    accessRights,
    notifications: list(notification),
    /** Signs in again later, without a password. */
    authtoken: text,
    /** The exchange's own texts: by language, or one set. */
    mc_all: wordsByLanguage,
    mc: byKey(text),
  },
)
export type LoginResult = Of<typeof loginResult>
