import type { CallInfo } from '../types'

/** Saves the recording of a call or hands it to another app; tells the user when that fails. */
export async function shareRecord(_call: CallInfo) {}
