import { canDelete, type CanDeleteResult } from '@/core/requests/employees'
import { isUnknownObject } from '@/core/session/checkEntity'
import type { Command, Failure } from '@/core/session/types'
import { useSave } from '@/core/session/useSave'
import { useTexts } from '@/texts/useTexts'

interface Removal {
  /** An employee's login or a department's id. */
  id: string
  command: Command<unknown>
  /** Names of the commands whose answers no longer hold after it. */
  changes: readonly string[]
  /** Told when the deletion itself has failed; answers what the user reads. */
  onFailed?: (failure: Failure) => string
}

/** Deletes an employee or a department, unless something in the company still needs it. */
export function useRemoval() {
  const texts = useTexts()
  const { save } = useSave()

  /** Answers "done", or what still needs the object; nothing when it has failed, and the user knows. */
  return async function remove({
    id,
    command,
    changes,
    onFailed,
  }: Removal): Promise<'done' | CanDeleteResult | undefined> {
    let isAllowed = false
    const isNeeded = () => !isAllowed
    const answer = await save(
      async ask => {
        const permit = isAllowed || (await ask(canDelete(id)))
        if (permit !== true && !permit.ok) return permit
        isAllowed = true
        return ask(command)
      },
      {
        waiting: texts.WAIT_DELETE,
        failureText: failure => (isAllowed && onFailed?.(failure)) || texts.WARNING_TEXT,
        changes,
        // Somebody else may have been quicker.
        isOwn: failure => isUnknownObject(failure) || (isNeeded() && !!failure.details),
      },
    )
    if (!answer) return undefined
    if (answer.ok || isUnknownObject(answer)) return 'done'
    return isNeeded() ? (answer.details as CanDeleteResult | undefined) : undefined
  }
}
