import { SceneRouter } from '@/core/router'
import { setHistoryType } from '@/core/store/boundActions'
import { currentTexts } from '@/texts/table'
import { searchCalls } from '../pageFilter'
import type { CallInfo } from '../types'

/** Leads from a call to the list with all calls of its client; between colleagues, of the one who called. */
export function showClientCalls({ page, client, isInternal }: CallInfo) {
  const { tnPrint, tnFilter } = client
  searchCalls(page, tnPrint, isInternal ? {} : { formattedPhone: tnPrint, phone: tnFilter })
  showList(page)
}

/** The same for the employee or the department that answered. */
export function showEmployeeCalls({ page, user }: CallInfo) {
  searchCalls(page, user.name)
  showList(page)
}

/** Some calls have nobody on the company's side. */
export const hasEmployee = ({ user }: CallInfo) => !!user.name && user.name !== currentTexts.ANONYMOUS

/** The card of a pushed call may lie over another page than its own. */
function showList(page: CallInfo['page']) {
  setHistoryType(page)
  SceneRouter.jump('history')
}
