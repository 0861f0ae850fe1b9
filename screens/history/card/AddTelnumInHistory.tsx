export interface AddTelnumInHistoryProps {
  /** Digits of the number to block. */
  telnum: string
}

/** Puts a caller on the black list. */
export function AddTelnumInHistory(_props: AddTelnumInHistoryProps) {
  return null
}
