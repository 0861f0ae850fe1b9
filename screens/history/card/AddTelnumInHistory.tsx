import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { useTexts } from '@/texts/useTexts'
import { AddTelnum } from '@/ui/pages/AddTelnum'
import { Page } from '@/ui/pages/Page'
import { useBlackList } from './useBlackList'

export interface AddTelnumInHistoryProps {
  /** Digits of the number to block. */
  telnum: string
}

/** Puts a caller on the black list. */
export function AddTelnumInHistory({ telnum }: AddTelnumInHistoryProps) {
  const texts = useTexts()
  const { list, isSaving, add } = useBlackList()
  const title = texts.HISTORY_ADD_BLACK_LIST_TITLE
  if (!list.data) return <Page title={title} back={{ title: texts.CANCEL }} loaded={list} />

  return (
    <AddTelnum
      headerTitle={title}
      newTelnum={telnum}
      telnums={list.data.telnums ?? {}}
      isSaving={isSaving}
      add={add}
      cancelLog={() => amplitudeEvent(ampEvents.BLACK_LIST_CANCEL_FROM_HISTORY)}
    />
  )
}
