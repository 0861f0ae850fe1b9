import type { AppWidth, SetPageLanguage } from './types'

const COLUMN_WIDTH = 480

/** A browser window shows the app as a centred column. */
export const appWidth: AppWidth = windowWidth => Math.min(windowWidth, COLUMN_WIDTH)

export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
}
