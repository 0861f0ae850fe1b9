import { type Colors, defaultColors } from './colors'
import { defaultConstants } from './constants'
import { type DeepPartial, merge } from './merge'
import { contentSections } from './sections/content'
import { controlSections } from './sections/controls'
import { popupSections } from './sections/popups'
import { screenSections } from './sections/screens'
import type { Constants } from './sections/source'
import { getShadows, shadowStyle } from './shadows'
import { buildTextStyles } from './textStyles'

/** The base look. Every section is computed from the changed colours and constants, so a change reaches all of them. */
export function mainTheme(changedConstants: DeepPartial<Constants> = {}, changedColors: Partial<Colors> = {}) {
  const colors = { ...defaultColors, ...changedColors }
  const mainConstants = { ...defaultConstants, ...getShadows(defaultColors), ...buildTextStyles(defaultConstants) }
  const constants = merge(mainConstants, changedConstants)
  const source = { colors, constants }

  return {
    colorScheme: 'light' as 'light' | 'dark',
    colors,
    constants,
    shadows: {
      slightlyElevatedContent: shadowStyle(
        constants.iosShadows.slightlyElevated,
        constants.androidShadows.elevationSmall,
      ),
    },
    ...controlSections(source),
    ...contentSections(source),
    ...popupSections(source),
    ...screenSections(source),
  }
}
