import { useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useRemoval } from '@/core/company/useRemoval'
import { askFirst, tell } from '@/core/messages'
import { deleteAccountProfile, type AccountRecord, type CanDeleteResult } from '@/core/requests/employees'
import { returnTo } from '@/core/returnTo'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { isIos } from '@/platform/look'
import { currentTexts, formatPhrase } from '@/texts/table'
import { employeeChanges } from '../employeeChanges'
import { useEmployeeCheck } from './useEmployeeCheck'

/** Deletes an employee: asks the user first, and says who or what still needs him. */
export function useDeletion(employee: AccountRecord | undefined) {
  const check = useEmployeeCheck()
  const remove = useRemoval()
  const [isAsking, setAsking] = useState(false)

  async function deleteEmployee() {
    if (!employee || isAsking) return
    setAsking(true)
    const name = replaceSpacesWithOne(employee.n)
    if ((await check(employee.l)) && (await confirm(name))) await removeNow(employee.l, name)
    setAsking(false)
  }

  async function removeNow(login: string, name: string) {
    amplitudeEvent(ampEvents.SETTINGS_ACCOUNT_DELETE)
    const result = await remove({ id: login, command: deleteAccountProfile(login), changes: [] })
    if (result === 'done') showDeleted()
    else if (result) await explain(result, name)
  }

  return { deleteEmployee, isAsking }
}

const confirm = (name: string) =>
  askFirst({
    title: currentTexts.SETTINGS_ACCOUNTS_DELETE_TITLE,
    text: `${currentTexts.SETTINGS_ACCOUNTS_DELETE} «${name}»?`,
    icon: { name: 'staff', addition: 'delete' },
    confirm: currentTexts.BUTTON_DELETE,
    red: true,
    events: {
      asked: 'click_delete_employee',
      confirmed: 'confirm_delete_employee',
      cancelled: 'cancel_delete_employee',
    },
  })

const showDeleted = () =>
  returnTo('accounts', {
    text: currentTexts.BLACK_BOX_ACCOUNT_DELETE,
    iconName: 'staff',
    addition: 'delete',
    changes: employeeChanges,
  })

function explain({ error, ftn }: CanDeleteResult, name: string) {
  analyticsEvent('delete_employee_not_allowed')
  return tell(
    { title: currentTexts.CAN_NOT_DELETE, text: findReason(error, ftn, name), icon: { name: 'warning' } },
    isIos ? currentTexts.CLOSE : currentTexts.ANDROID_OK_BUTTON,
  )
}

function findReason(error: unknown, ftn: string | undefined, name: string) {
  if (error === 'vm') return formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE_ANSWERPHONE', name)
  if (error === 'fax') return formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE_FAX', name)
  return ftn && formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE', name, ftn)
}
