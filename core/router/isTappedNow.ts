const JUST_NOW_MS = 3_000

/** Whether a tab was entered so recently that the tap on it meant "try again". */
export const isTappedNow = (time: number) => Date.now() - time <= JUST_NOW_MS
