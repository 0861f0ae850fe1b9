import type { AccountRole } from '@/core/config/accountRole'
import { currentTexts } from '@/texts/table'

export const userRightsKeys = { ADMINISTRATOR: 'a', GROUP_HEAD: 'h', USER: 'u', RESTRICTED_USER: 'r' } as const

/** The roles as analytics knows them. */
export const userRightsKeyFullKey: Readonly<Record<AccountRole, string>> = {
  a: 'admin',
  h: 'group_head',
  u: 'user',
  r: 'limited_user',
}

const nameKeys = { a: 'ACCOUNT_ADMIN', h: 'ACCOUNT_HEAD', u: 'ACCOUNT_USER', r: 'ACCOUNT_LOW_USER' } as const

export const isRole = (role: string): role is AccountRole => Object.hasOwn(nameKeys, role)

/** A role in the words of the current language; nothing for a letter that is no role. */
export const getUserRightsKeyName = (role = ''): string | undefined =>
  isRole(role) ? currentTexts[nameKeys[role]] : undefined

export const userRoleName = (role?: string): string => getUserRightsKeyName(role) ?? ''
