/** How wide the app is drawn in a window of this width. */
export type AppWidth = (windowWidth: number) => number

/**
 * Tells the browser which language the page is in: it reads aloud, writes capitals
 * and offers translations by it. A phone asks for nothing of the kind.
 */
export type SetPageLanguage = (language: string) => void
