import { useState } from 'react'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { CommandName } from '@/core/exchange/commandNames'
import { receive } from '@/core/exchange/receive'
import type { Command, Failure } from '@/core/exchange/types'
import { isUnknownObject } from '@/core/loading/checkEntity'
import { useSave } from '@/core/loading/useSave'
import { canDelete, need, type CanDeleteResult } from '@/core/requests/employees'
import { askFirst, tell } from '@/core/router/messages'
import { isIos } from '@/platform/look'
import { currentTexts } from '@/texts/table'

interface Removal {
  /** What the reports call it. */
  kind: 'employee' | 'group'
  /** An employee's login or a department's id. */
  id: string
  /** Makes sure that it still exists; tells when it doesn't. */
  check: (id: string) => Promise<boolean>
  question: Pick<Parameters<typeof askFirst>[0], 'title' | 'text' | 'icon' | 'confirm'>
  command: Command
  /** Names of the commands whose answers it changes. `onDone` forgets them; a lost answer may have been a success. */
  changes: readonly CommandName[]
  /** Name of the product event for a confirmed deletion. */
  event: string
  /** Told when the deletion itself has failed; answers what the user reads. */
  onFailed?: (failure: Failure) => string
  /** Says what in the company still needs it. */
  explain: (need: CanDeleteResult) => { title: string; text: string | undefined }
  onDone: () => void
}

/** Deletes an employee or a department: asks the user first, and says what still needs it. */
export function useRemoval() {
  const { save } = useSave()
  const [isAsking, setAsking] = useState(false)

  async function remove(removal: Removal) {
    if (isAsking) return
    setAsking(true)
    if ((await removal.check(removal.id)) && (await confirm(removal))) await removeNow(removal)
    setAsking(false)
  }

  async function removeNow({ kind, id, command, changes, event, onFailed, explain, onDone }: Removal) {
    amplitudeEvent(event)
    let isAllowed = false
    const isNeeded = (failure: Failure) => !isAllowed && !!failure.details
    const answer = await save(
      async ask => {
        const permit = isAllowed || (await ask(canDelete(id)))
        if (permit !== true && !permit.ok) return permit
        isAllowed = true
        return ask(command)
      },
      {
        waiting: currentTexts.WAIT_DELETE,
        mayChange: changes,
        failureText: failure => (isAllowed && onFailed?.(failure)) || currentTexts.WARNING_TEXT,
        isOwn: failure => isUnknownObject(failure) || isNeeded(failure),
      },
    )
    if (!answer) return
    if (answer.ok || isUnknownObject(answer)) return onDone() // somebody else may have been quicker
    if (!isNeeded(answer)) return
    analyticsEvent(`delete_${kind}_not_allowed`)
    const words = explain(receive(need, answer.details, 'candelete').value ?? {})
    await tell({
      ...words,
      icon: { name: 'warning' },
      close: isIos ? currentTexts.CLOSE : currentTexts.ANDROID_OK_BUTTON,
    })
  }

  return { remove, isAsking }
}

const confirm = ({ kind, question }: Removal) =>
  askFirst({
    ...question,
    red: true,
    events: {
      asked: `click_delete_${kind}`,
      confirmed: `confirm_delete_${kind}`,
      cancelled: `cancel_delete_${kind}`,
    },
  })
