/** Milliseconds that a finger rests on a row to take it. */
export const HOLD_MS = 300
/** Points that a finger may move meanwhile. */
export const SLOP = 8
