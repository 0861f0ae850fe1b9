/*
 * Builds the flat record of properties that analytics gets for a signed-in user. `ampAuthProps`
 * works out the account part from its arguments, then waits for `ampDomainInfo`, which asks the
 * exchange about the company. A failed request comes back as a value, so the company part falls to
 * its defaults while the account part stays whole.
 */
import dayjs from 'dayjs'
import { userRightsKeyFullKey } from '@/core/access/roles'
import type { AccountRole } from '@/core/config/accountRole'
import { PARTNER } from '@/core/config/constants'
import { ask } from '@/core/exchange/ask'
import type { Sender } from '@/core/exchange/types'
import { domainStat, type DomainStat } from '@/core/requests/settings'
import { filterOneInDay, filterTwoWeeks } from '@/core/utils/dates'

/** The part of the sign-in reply that analytics is told of. */
interface SignInReply {
  userRole?: AccountRole
  r?: AccountRole
  srv?: string[] | null
}

/**
 * Goes by truthiness: 0, "" and a missing value give "no", but a string such as "0" gives "yes".
 */
const yesNo = (value: unknown) => (value ? 'yes' : 'no')

/** What analytics knows of the company; all "no" and nothing when the exchange doesn't tell. */
export async function ampDomainInfo(session: Sender) {
  const answer = await ask(session, domainStat())
  const company: DomainStat = answer.ok ? answer.data : {}

  // `??` replaces null and undefined only, so an empty tariff name passes unchanged. The creation
  // date is formatted in UTC, whatever the device's time zone.
  return {
    '[Domain] Domain created': company.domainCreated ? dayjs.utc(company.domainCreated).format('YYYY-MM-DD') : null,
    '[Domain] Services': company.services ?? null,
    '[Domain] Tariff': company.tariff?.t?.name ?? null,
    '[Domain] Statistic': yesNo(company.statistic),
    '[Domain] Call recording': yesNo(company.callRecording),
    '[Domain] Enable recording': yesNo(company.enableRecording),
    '[Domain] Enable recording internal': yesNo(company.enableRecordingInternal),
    '[Domain] Departaments': company.departaments ?? 0,
    '[Domain] Phones': company.phones ?? 0,
    '[Domain] Accounts': company.accounts ?? 0,
  }
}

/** Everything that analytics is told of a signed-in user. `activityDates` say when the app was in use. */
export async function ampAuthProps(
  session: Sender,
  account: string,
  reply: SignInReply,
  activityDates: readonly number[] = [],
) {
  const lately = filterTwoWeeks([...activityDates])
  // `||` lets an empty `userRole` fall back to `r` too.
  const role = reply.userRole || reply.r

  // For "7@firm" the domain is "firm"; a login without "@" leaves it undefined.
  return {
    userId: account,
    '[Account] Login': account,
    '[Account] Logged in': 'yes',
    '[Account] Domain': account.split('@')[1],
    '[Account] Operator': PARTNER,
    '[Account] Role': role ? userRightsKeyFullKey[role] : '',
    '[Domain] Emotional': yesNo(reply.srv?.includes('emotion')),
    '[Account] 2 weeks activity': String(filterOneInDay(lately).length),
    '[Account] all activity in 2 weeks': String(lately.length),
    ...(await ampDomainInfo(session)),
  }
}
