export interface HistoryNoteProps {
  /** The call's start as the exchange sent it. */
  start: string
  uid: string
  note?: string
  onSaved: (text: string) => void
  onDeleted: () => void
}

/** Writes, changes or deletes the note of one call. */
export function HistoryNote(_props: HistoryNoteProps) {
  return null
}
