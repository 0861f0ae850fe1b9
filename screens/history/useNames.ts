import { useDeferredValue, useEffect, useMemo } from 'react'
import { useAnswer } from '@/core/loading/useAnswer'
import { getAccounts } from '@/core/requests/employees'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { DeviceContacts } from '@/core/store/slices/settings'
import { useAppSelector } from '@/core/store/store'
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
  const phoneBook = useAppSelector(({ settings }) => settings.deviceContacts?.contacts)
  const isShown = useAppSelector(({ settings }) => settings.contactSynchronizationEnabled)
  const contacts = isShown ? phoneBook : undefined
  // A search goes through the phone book even when its names aren't shown. A client may have the name of a colleague.
  const { data } = useAnswer((isInternal || !!phoneBook) && getAccounts(), { isLasting: true })
  const users = isInternal ? data?.users : undefined

  const names = useMemo((): Names => {
    const employeeNames = new Map(users?.map(({ l, n }) => [l, n]))
    return {
      findEmployee: login => (login === undefined ? undefined : employeeNames.get(login)),
      findContact: isInternal ? () => undefined : openPhoneBook(contacts),
    }
  }, [isInternal, users, contacts])

  // Before there are calls: they and the phone book together would hold up the page.
  useEffect(() => {
    const soon = setTimeout(() => names.findContact(ANY_NUMBER))
    return () => clearTimeout(soon)
  }, [names])

  return useDeferredValue(names) // all rows are drawn again: meanwhile the page answers
}

const ANY_NUMBER = '0'

/** Thousands of contacts are put in order when the first call asks for a name: the tab opens before there are calls. */
function openPhoneBook(contacts: DeviceContacts['contacts'] = []): Names['findContact'] {
  let names: Map<string, string> | undefined
  return number => {
    if (!number || contacts.length === 0) return undefined
    names ??= new Map(contacts)
    return names.get(cutPhone(number))
  }
}
