import type { BlackListEntries } from '@/core/requests/history'
import { useScene } from '@/core/router/scene'
import { AddTelnum } from '@/ui/pages/AddTelnum'

export interface AddTelnumProps {
  /** The black list as it is being edited. */
  telnums?: BlackListEntries
  add?: (telnum: string, reason: string) => void
}

/** Takes one more entry for the black list that is open below. */
export function AddTelnumForm({ telnums, add }: AddTelnumProps) {
  const scene = useScene()
  return (
    <AddTelnum
      telnums={telnums}
      add={(telnum, reason) => {
        add?.(telnum, reason)
        scene.close()
      }}
    />
  )
}
