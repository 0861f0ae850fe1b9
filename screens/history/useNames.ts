import { useMemo } from 'react'
import { getAccounts } from '@/core/requests/employees'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import { useAnswer } from '@/core/session/useAnswer'
import { cutPhone } from '@/core/utils/patterns'

/** Names for the logins and numbers of calls; a new record whenever more of them are known. */
export interface Names {
  /** A colleague's, by login. */
  findEmployee: (login: string | undefined) => string | undefined
  /** A client's, from the user's phone book. */
  findContact: (number: string | undefined) => string | undefined
}

export function useNames(page: HistoryPageType): Names {
  const isInternal = page === HISTORY_TYPE_INTERNAL
  const contacts = useAppSelector(({ settings }) =>
    settings.contactSynchronizationEnabled ? settings.deviceContacts?.contacts : undefined,
  )
  // A client may have the name of a colleague: a search has to know both.
  const users = useAnswer((isInternal || !!contacts) && getAccounts(), { isLasting: true }).data?.users

  return useMemo(() => {
    const employeeNames = new Map(isInternal ? users?.map(({ l, n }) => [l, n]) : undefined)
    const contactNames = isInternal ? undefined : new Map(contacts)
    return {
      findEmployee: login => (login === undefined ? undefined : employeeNames.get(login)),
      findContact: number => (number && contactNames?.size ? contactNames.get(cutPhone(number)) : undefined),
    }
  }, [isInternal, users, contacts])
}
