import { ampEvents } from '@/core/analytics/ampEvents'
import { useRemoval } from '@/core/company/useRemoval'
import { returnTo } from '@/core/loading/returnTo'
import { deleteAccountProfile, type AccountRecord, type CanDeleteResult } from '@/core/requests/employees'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { currentTexts, formatPhrase } from '@/texts/table'
import { employeeChanges } from '../employeeChanges'
import { useEmployeeCheck } from './useEmployeeCheck'

export function useEmployeeRemoval(employee: AccountRecord | undefined) {
  const check = useEmployeeCheck()
  const { remove, isAsking } = useRemoval()

  async function removeEmployee() {
    if (!employee) return
    const name = replaceSpacesWithOne(employee.n)
    await remove({
      kind: 'employee',
      id: employee.l,
      check,
      question: {
        title: currentTexts.SETTINGS_ACCOUNTS_DELETE_TITLE,
        text: `${currentTexts.SETTINGS_ACCOUNTS_DELETE} «${name}»?`,
        icon: { name: 'staff', addition: 'delete' },
        confirm: currentTexts.BUTTON_DELETE,
      },
      command: deleteAccountProfile(employee.l),
      changes: employeeChanges,
      event: ampEvents.SETTINGS_ACCOUNT_DELETE,
      explain: need => ({ title: currentTexts.CAN_NOT_DELETE, text: findReason(need, name) }),
      onDone: showDeleted,
    })
  }
  return { removeEmployee, isAsking }
}

const showDeleted = () =>
  returnTo('accounts', {
    text: currentTexts.BLACK_BOX_ACCOUNT_DELETE,
    iconName: 'staff',
    addition: 'delete',
    changes: employeeChanges,
  })

function findReason({ error, ftn }: CanDeleteResult, name: string) {
  if (error === 'vm') return formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE_ANSWERPHONE', name)
  if (error === 'fax') return formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE_FAX', name)
  return ftn && formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE', name, ftn)
}
