import { useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { crashLog } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { useRemoval } from '@/core/company/useRemoval'
import { askFirst, tell } from '@/core/messages'
import { deleteGroup as deletionOf, type GroupInfo } from '@/core/requests/departments'
import type { CanDeleteResult } from '@/core/requests/employees'
import { returnTo } from '@/core/returnTo'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { isIos } from '@/platform/look'
import { currentTexts, formatPhrase } from '@/texts/table'
import { groupChanges, useGroupCheck } from '../groupChanges'

/** Deletes a department: asks the user first, and says what still needs it. */
export function useDeletion(group: GroupInfo | undefined) {
  const check = useGroupCheck()
  const remove = useRemoval()
  const [isAsking, setAsking] = useState(false)

  async function deleteGroup() {
    if (!group || isAsking) return
    setAsking(true)
    const name = replaceSpacesWithOne(group.n)
    if ((await check(group.id)) && (await confirm(name))) await removeNow(group.id, name)
    setAsking(false)
  }

  async function removeNow(id: string, name: string) {
    report('confirm_delete_group', ampEvents.SETTINGS_GROUP_DELETE)
    const result = await remove({ id, command: deletionOf(id), changes: [], onFailed })
    if (result === 'done') showDeleted()
    else if (result) await explain(result, name)
  }

  return { deleteGroup, isAsking }
}

const confirm = (name: string) =>
  askFirst({
    title: currentTexts.GROUP_DELETE_TITLE,
    text: `${currentTexts.GROUP_DELETE_TEXT} «${name}»?`,
    icon: { name: 'department_big', addition: 'delete' },
    confirm: currentTexts.GROUP_DELETE_BTN,
    red: true,
    events: { asked: 'click_delete_group', cancelled: 'cancel_delete_group' },
  })

function onFailed({ error }: { error?: unknown }) {
  crashLog('Group', `delete error ${String(error)}`)
  return currentTexts.ERROR_DELETION
}

const showDeleted = () =>
  returnTo('groups', {
    text: currentTexts.BLACK_BOX_GROUP_DELETE,
    iconName: 'department_big',
    addition: 'delete',
    changes: groupChanges,
  })

function explain({ error = '', ftn = '' }: CanDeleteResult, name: string) {
  analyticsEvent('delete_group_not_allowed')
  const reasons: Record<string, string | undefined> = {
    vm: formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_VM', name),
    fax: formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_FAX', name),
    tn: formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_TEL', name, ftn),
  }
  return tell(
    { title: currentTexts.GROUP_DELETE_PROHIBITION_TITLE, text: reasons[error], icon: { name: 'warning' } },
    isIos ? currentTexts.CLOSE : currentTexts.ANDROID_OK_BUTTON,
  )
}
