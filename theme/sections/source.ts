/*
 * Types the palette and constants that the section builders take as their single argument.
 */
import type { Colors } from '../colors'
import type { defaultConstants } from '../constants'
import type { getShadows } from '../shadows'
import type { buildTextStyles } from '../textStyles'

export type Constants = typeof defaultConstants & ReturnType<typeof getShadows> & ReturnType<typeof buildTextStyles>

/** What every section is computed from. */
export interface ThemeSource {
  colors: Colors
  /**
   * Its iOS shadows are already tinted, so they must be built from the same palette as colors.
   */
  constants: Constants
}
