import { minSaveTime } from '@/core/config/constants'

/** Runs the callback once `minSaveTime` has passed since the start, and never within the call. */
function performCallback(start: Date | number, callback: () => void) {
  setTimeout(callback, minSaveTime - (Date.now() - Number(start)))
}

const delay = { performCallback }

/** Keeps the waiting popup of a save on screen long enough to be read. */
export const useDelay = () => delay
