import { useSnapshot } from '@/core/loading/useLoad'
import { getAccountProfile, getAvailableExtension } from '@/core/requests/employees'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { AccountForm, useEditorReports } from './AccountForm'
import { makeNewValues, toValues } from './employeeValues'

export interface AccountEditProps {
  /** Without the domain. */
  login: string
}

/** Changes an employee, from what the exchange knows of him when the editor opens. */
export function AccountEdit({ login }: AccountEditProps) {
  const texts = useTexts()
  const loaded = useSnapshot(getAccountProfile(login))
  const employee = loaded.data?.user
  useEditorReports()

  if (employee) return <AccountForm title={texts.ACCOUNT_EDIT} initial={toValues(employee)} />
  return <Page title={texts.ACCOUNT_EDIT} back={{ title: texts.CANCEL }} loaded={{ ...loaded, data: employee }} />
}

/** Takes somebody new into the company, with an internal number that is free. */
export function AccountAdd() {
  const texts = useTexts()
  const loaded = useSnapshot(getAvailableExtension())
  useEditorReports()

  if (loaded.data !== undefined) {
    return <AccountForm isNew title={texts.ACCOUNT_NEW} initial={makeNewValues(loaded.data[0])} />
  }
  return <Page title={texts.ACCOUNT_NEW} back={{ title: texts.CANCEL }} loaded={loaded} />
}
