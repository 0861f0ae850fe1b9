/** How wide the app is drawn in a window of this width. */
export type AppWidth = (windowWidth: number) => number
