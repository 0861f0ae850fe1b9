/** Props for a button inside a text field: pressing it leaves the focus in the field. */
export interface KeepFocus {
  onMouseDown?: (event: { preventDefault: () => void }) => void
}
