import type { AppWidth, SetPageLanguage } from './types'

export const appWidth: AppWidth = windowWidth => windowWidth
export const setPageLanguage: SetPageLanguage = () => {}
