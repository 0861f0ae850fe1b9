import { type Colors, defaultColors } from '../colors'
import { defaultConstants } from '../constants'
import { type DeepPartial, merge } from '../merge'
import type { Constants, ThemeSource } from '../sections/source'
import { getShadows } from '../shadows'
import { buildTextStyles } from '../textStyles'
import type { Theme } from '../types'

/** How a look differs from the main theme. */
export interface PartnerTheme {
  customColors?: Partial<Colors>
  customConstants?: DeepPartial<Constants>
  /** Only the section fields that don't follow by themselves from these colours and constants. */
  customTheme?: (own: ThemeSource) => DeepPartial<Theme>
}

/** All colours and constants of a look; its shadows take its own colours. */
export function sourceOf({ customColors, customConstants = {} }: PartnerTheme): ThemeSource {
  const colors = { ...defaultColors, ...customColors }
  const constants = { ...defaultConstants, ...getShadows(colors), ...buildTextStyles(defaultConstants) }
  return { colors, constants: merge(constants, customConstants) }
}
