/** What a text style calls a font file that we load. */
export type FontFamily = (file: string) => string
