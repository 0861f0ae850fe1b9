import type { mainTheme } from './mainTheme'

/**
 * What components take their look from: `colors`, `constants`, `shadows` and a section for each component.
 * The fields of the sections stand in `sections/`. Fonts and shadows are style objects: spread them.
 */
export type Theme = ReturnType<typeof mainTheme>

export type ColorScheme = Theme['colorScheme']

export type { ColorKey, Colors } from './colors'
export type { FontStyle } from './constants'
export type { Constants } from './sections/source'
export type { ShadowStyle } from './shadows'
