import { ampEvents } from '@/core/analytics/ampEvents'
import { crashLog } from '@/core/analytics/crashLog'
import { useRemoval } from '@/core/company/useRemoval'
import type { Failure } from '@/core/exchange/types'
import { returnTo } from '@/core/loading/returnTo'
import { deleteGroup, type GroupInfo } from '@/core/requests/departments'
import type { CanDeleteResult } from '@/core/requests/employees'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { currentTexts, formatPhrase } from '@/texts/table'
import { groupChanges, useGroupCheck } from '../groupChanges'

export function useGroupRemoval(group: GroupInfo | undefined) {
  const check = useGroupCheck()
  const { remove, isAsking } = useRemoval()

  async function removeGroup() {
    if (!group) return
    const name = replaceSpacesWithOne(group.n)
    await remove({
      kind: 'group',
      id: group.id,
      check,
      question: {
        title: currentTexts.GROUP_DELETE_TITLE,
        text: `${currentTexts.GROUP_DELETE_TEXT} «${name}»?`,
        icon: { name: 'department_big', addition: 'delete' },
        confirm: currentTexts.GROUP_DELETE_BTN,
      },
      command: deleteGroup(group.id),
      changes: groupChanges,
      event: ampEvents.SETTINGS_GROUP_DELETE,
      onFailed,
      explain: need => ({ title: currentTexts.GROUP_DELETE_PROHIBITION_TITLE, text: findReason(need, name) }),
      onDone: showDeleted,
    })
  }
  return { removeGroup, isAsking }
}

function onFailed({ error }: Failure) {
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

function findReason({ error, ftn = '' }: CanDeleteResult, name: string) {
  if (error === 'vm') return formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_VM', name)
  if (error === 'fax') return formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_FAX', name)
  return error === 'tn' ? formatPhrase('GROUP_DELETE_PROHIBITION_TEXT_TEL', name, ftn) : undefined
}
