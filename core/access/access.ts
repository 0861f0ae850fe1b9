import type { AccountRole } from '@/core/config/accountRole'
import type { AccessRights } from '@/core/requests/loginResult'
import type { CallsScope, RoleCallSettings } from '@/core/requests/settings'
import { store } from '@/core/store/store'
import { isObjectEmpty } from '@/core/utils/collections'
import { currentTexts } from '@/texts/table'
import { isRole } from './roles'

const getLogin = () => store.getState().login

// Who is signed in

const NO_RIGHTS: AccessRights = {}

/** What the exchange lets the user see; an empty record leaves it to the role. */
export const userAccess = (): AccessRights => getLogin().accessRights ?? NO_RIGHTS

export const userAccessExsist = (): boolean => !isObjectEmpty(userAccess())

/** Somebody with a role that this app doesn't know is a user. */
export function userRole(): AccountRole {
  const { role, userRole: own = role } = getLogin()
  return own && isRole(own) ? own : 'u'
}

// What the user may see

type Rights = AccessRights | null | undefined

export const adminOrUser = ({ role }: { role?: AccountRole }): boolean => role === 'a' || role === 'u'

/** Reads a right where the exchange sent any; else the role decides. */
const allows = (rights: Rights, read: (rights: AccessRights) => unknown, byRole = () => adminOrUser(getLogin())) =>
  rights && !isObjectEmpty(rights) ? !!read(rights) : byRole()

const statisticsOf = ({ statistics }: AccessRights) => (typeof statistics === 'object' ? statistics : undefined)

export const userAccessDashboard = (rights: Rights): boolean => allows(rights, ({ dashboard }) => dashboard)

export const userAccessHistoryExternal = (rights: Rights): boolean =>
  allows(rights, ({ history }) => history?.external?.calls)

export const userAccessHistoryInternal = (rights: Rights): boolean =>
  allows(rights, ({ history }) => history?.inner?.calls)

export const userAccessHistoryMy = (rights: Rights): boolean =>
  allows(
    rights,
    ({ history }) => history?.my?.calls,
    () => true,
  )

export const userAccessStatistic = (rights: Rights): boolean => allows(rights, ({ statistics }) => statistics)

export const userAccessStatisticCalls = (rights: Rights): boolean => allows(rights, all => statisticsOf(all)?.numeric)

export const userAccessStatisticEmployeeRating = (rights: Rights): boolean =>
  allows(rights, all => statisticsOf(all)?.rating)

export const userAccessStatisticNumbers = (rights: Rights): boolean =>
  !!getLogin().plg?.includes('statistics_telnums') && allows(rights, all => statisticsOf(all)?.telnums)

export const userAccessTariff = (rights: Rights): boolean =>
  !!getLogin().tariffExist &&
  allows(
    rights,
    ({ tariff }) => tariff,
    () => getLogin().role === 'a',
  )

// What the user may change

const isAdministrator = (role: AccountRole | null | undefined): boolean => role === 'a'

export const userAccessCanAddAccount = isAdministrator
export const userAccessCanDeleteAccount = isAdministrator
export const userAccessCanAddGroup = isAdministrator
export const userAccessCanDeleteGroup = isAdministrator

// How far each role sees calls

export function userAccessCustomAccessCalls(settings: RoleCallSettings, role: AccountRole): CallsScope | '' {
  if (role === 'h') return settings.group_head?.calls ?? ''
  return (role === 'u' && settings.user?.calls) || ''
}

/** The same in words; seeing only one's own calls needs none. */
export function getCustomAccessCallsText(settings: RoleCallSettings, role: AccountRole): string {
  const scope = userAccessCustomAccessCalls(settings, role)
  if (scope === 'all') return role === 'h' ? currentTexts.ACCOUNT_LAW_HEAD_ALL : currentTexts.ACCOUNT_LAW_USER_ALL
  if (scope === 'group') return role === 'h' ? currentTexts.ACCOUNT_LAW_HEAD_GROUP : currentTexts.ACCOUNT_LAW_USER_GROUP
  return ''
}
