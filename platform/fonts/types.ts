/** Makes the theme's font files known. Phones have them built in. */
export type LoadFonts = () => void
